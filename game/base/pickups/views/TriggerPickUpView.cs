namespace Game.Entity;

/// <summary>Collects the pick-up when the character first enters its trigger.</summary>
public sealed class TriggerPickUpView : GeneralPickUpView, IHasDefaults
{
    private bool _isTriggered;

    public void SetDefaults() => Get<Collider>()?.IsTrigger = true;

    protected override void OnTriggerEnter(Collider other)
    {
        if (_isTriggered || other.Get<CharacterController>() is null)
            return;

        _isTriggered = true;

        // A game that is killed meanwhile must not keep the pick-up as taken without what it gives.
        SaveHandlers.InOneWrite(Model.CallPickedUpEvent);
    }
}
