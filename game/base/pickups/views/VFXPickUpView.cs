namespace Game.Entity;

/// <summary>Stops the pick-up's glints and ripples when it is taken, and plays a burst.</summary>
public sealed class VFXPickUpView : GeneralPickUpView
{
    [Authored] private readonly ParticleSystem? _objFX;
    [Authored] private readonly ParticleSystem? _zoneFX;
    [Authored] private readonly ParticleSystem? _pickedUpFX;

    public override void OnSubscribeEvents() => Model.OnPickedUp += OnPickedUp;

    public override void OnUnsubscribeEvents() => Model.OnPickedUp -= OnPickedUp;

    private void OnPickedUp()
    {
        _objFX?.Stop(clear: true);
        _zoneFX?.Stop();
        _pickedUpFX?.Play();
    }
}
