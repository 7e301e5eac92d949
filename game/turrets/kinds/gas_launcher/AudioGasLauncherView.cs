namespace Game.Entity;

/// <summary>Sounds the grenade and each rocket as they leave. The common shot sound would come only with the volley.</summary>
public sealed class AudioGasLauncherView : BaseAudioTurretView
{
    [Authored] private readonly SoundPackData _attackSound = null!;

    public override void OnSubscribeEvents()
    {
        var launcher = (GasLauncherTurretModel)Model;
        launcher.OnMainAttacked += () => PlayOnce(_attackSound);
        launcher.OnAditionalAttacked += () => PlayOnce(_attackSound);
    }
}
