namespace Game.Entity;

/// <summary>Shows the projectile until it bursts, and then the blast, upright however it came down.</summary>
public sealed class ExplosionFXView : BlastView
{
    /// <summary>Flame and smoke behind it.</summary>
    [Authored] private readonly ParticleSystem? _ammoFX;

    [Authored] private readonly List<Transform> _ammoMeshes = [];

    /// <summary>The landing of something that bursts later.</summary>
    [Authored] private readonly ParticleSystem? _hitFX;

    [Authored] private readonly ParticleSystem? _explosionFX;

    /// <summary>Metres by which the view trembles.</summary>
    [Authored] private readonly float _shake = 0.15f;

    public override void OnSubscribeEvents()
    {
        Model.OnTrajectoryCompleted += OnTrajectoryCompleted;
        Model.OnExplosion += OnExplosion;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnTrajectoryCompleted -= OnTrajectoryCompleted;
        Model.OnExplosion -= OnExplosion;
    }

    public override void OnInitedEnable() => SetMeshes(true);

    private void OnTrajectoryCompleted()
    {
        _ammoFX?.Stop();
        PlayUpright(_hitFX);
    }

    private void OnExplosion()
    {
        SetMeshes(false);
        PlayUpright(_explosionFX);
        World.Cameras.Shake(Transform.Position, _shake);
    }

    private void SetMeshes(bool areShown)
    {
        foreach (var mesh in _ammoMeshes)
            mesh.Object.SetActive(areShown);
    }

    private static void PlayUpright(ParticleSystem? system)
    {
        system?.Transform.Rotation = Quaternion.Identity;
        system?.Play();
    }
}
