namespace Game.Entity;

/// <summary>Collects the pick-up when the character first enters its trigger.</summary>
public sealed class TriggerPickUpView : GeneralPickUpView, IHasDefaults
{
    private bool _isTriggered;

    public void SetDefaults() => Get<Collider>()?.IsTrigger = true;

    protected override void OnTriggerEnter(Collider other)
    {
        // What was taken before is here until the end of its first frame, and he may begin right beside it.
        if (_isTriggered || other.Get<CharacterController>() is null || PickUpSaveHandler.IsContains(Model.ID))
            return;

        _isTriggered = true;

        // A game that is killed meanwhile must not keep the pick-up as taken without what it gives.
        SaveHandlers.InOneWrite(Model.CallPickedUpEvent);
    }
}
