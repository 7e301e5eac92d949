namespace Game.Entity;

/// <summary>Notices when the player's character walks in or out. All other colliders are ignored.</summary>
public abstract class BaseInteractionTrigger : Switchable, IHasDefaults
{
    [Authored, FillsItself]
    private readonly Collider _trigger = null!;

    public event Action? OnEnter;

    public event Action? OnExit;

    /// <summary>Switches the trigger off; a player who is inside leaves without an event.</summary>
    public void DisableTrigger() => _trigger.Enabled = false;

    /// <summary>Notices a player who is inside already as if he had just walked in.</summary>
    public void Refresh()
    {
        _trigger.Enabled = false;
        _trigger.Enabled = true;
    }

    public void SetDefaults() => Get<Collider>()?.IsTrigger = true;

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Get<CharacterController>() is not null)
            OnEnter?.Invoke();
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (other.Get<CharacterController>() is not null)
            OnExit?.Invoke();
    }
}
