namespace Game.Entity;

/// <summary>Notices when the player walks in or out. Enemies, bullets and everybody else go unnoticed.</summary>
public abstract class BaseInteractionTrigger : Switchable, IHasDefaults
{
    [Authored, FillsItself]
    private readonly Collider _trigger = null!;

    public event Action? OnEnter;

    public event Action? OnExit;

    /// <summary>Nobody is noticed any more; a player who is inside leaves silently.</summary>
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
