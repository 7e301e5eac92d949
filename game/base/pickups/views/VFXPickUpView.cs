namespace Game.Entity;

/// <summary>Shines until it is picked up, and then bursts.</summary>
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
