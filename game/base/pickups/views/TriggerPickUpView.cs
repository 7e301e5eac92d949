namespace Game.Entity;

/// <summary>Notices the player, once.</summary>
public sealed class TriggerPickUpView : GeneralPickUpView, IHasDefaults
{
    private bool _isTriggered;

    public void SetDefaults() => Get<Collider>()?.IsTrigger = true;

    protected override void OnTriggerEnter(Collider other)
    {
        if (_isTriggered || other.Get<CharacterController>() is null)
            return;

        _isTriggered = true;
        Model.CallPickedUpEvent();
    }
}
