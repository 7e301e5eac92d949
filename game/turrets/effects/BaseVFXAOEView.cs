namespace Game.Entity;

/// <summary>Plays one effect while a zone works, and another while it is charged.</summary>
public sealed class BaseVFXAOEView : GeneralTurretView
{
    [Authored] private readonly ParticleSystem? _attackFX;

    /// <summary>Off from the start of a reload to its end: the orb of the tesla and of the gravity well.</summary>
    [Authored] private readonly ParticleSystem? _reloadFX;

    public override void OnSubscribeEvents()
    {
        Model.OnAttackStart += () => _attackFX?.Play();
        Model.OnAttackOver += () => _attackFX?.Stop();
        Model.OnReloadStart += () => _reloadFX?.Stop();
        Model.OnReloadCompleted += () => _reloadFX?.Play();
    }
}
