/*
 * Turns a projectile's landing and explosion into damage, burning gas, effects and sound. The
 * views don't call one another: they subscribe to the same model events and can be combined freely
 * on a projectile. OnTrajectoryCompleted concerns only effects and sound, while OnExplosion
 * reaches all four views.
 */
namespace Game.Entity;

/// <summary>Hurts everybody around. It never counts as a shot from somebody's hand.</summary>
public sealed class DamageZoneView : BlastView
{
    public override void OnSubscribeEvents() => Model.OnExplosion += OnExplosion;

    public override void OnUnsubscribeEvents() => Model.OnExplosion -= OnExplosion;

    private void OnExplosion()
    {
        // Radius, layer and damage come from the model, but isCharacter is false even if a hand
        // weapon fired the projectile.
        foreach (var enemy in World.FindAround<IEnemyDamageable>(Transform.Position, Model.Data.DamageRadius, Model.Data.DamageLayer))
            enemy.ApplyDamage(Model.Damage, isCharacter: false);
    }
}

/// <summary>Sets clouds of gas alight.</summary>
public sealed class GusExplosionMissileView : BlastView
{
    public override void OnSubscribeEvents() => Model.OnExplosion += OnExplosion;

    public override void OnUnsubscribeEvents() => Model.OnExplosion -= OnExplosion;

    private void OnExplosion()
    {
        // Uses the damage radius but searches all layers, so gas needn't be on the layer that
        // takes damage.
        foreach (var cloud in World.FindAround<GasArea>(Transform.Position, Model.Data.DamageRadius, LayerMask.All))
            cloud.DoExplosion();
    }
}

/// <summary>Shows the projectile until it bursts, and then the blast, upright however it came down.</summary>
public sealed class ExplosionFXView : BlastView
{
    /// <summary>Flame and smoke behind it.</summary>
    [Authored] private readonly ParticleSystem? _ammoFX;

    /// <summary>
    /// Hidden by the explosion as whole objects; an empty list leaves nothing to hide.
    /// </summary>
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

    /// <summary>
    /// The last explosion left the meshes hidden, so a projectile that is enabled again has to show
    /// them first.
    /// </summary>
    public override void OnInitedEnable() => SetMeshes(true);

    /// <summary>
    /// Only the trail stops here. The meshes stay visible until the explosion, which may come
    /// later.
    /// </summary>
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

    /// <summary>
    /// The effect would otherwise inherit the tilt of the projectile, so its rotation is reset
    /// before it plays. With null, neither step runs.
    /// </summary>
    private static void PlayUpright(ParticleSystem? system)
    {
        system?.Transform.Rotation = Quaternion.Identity;
        system?.Play();
    }
}

/// <summary>
/// Plays the sounds of landing and explosion through one audio source. The landing sound is
/// optional and skipped when null, whereas the explosion sound must be assigned.
/// </summary>
public sealed class ExplosionAudioView : BlastView
{
    [Authored, FillsItself] private readonly AudioSource _audioSource = null!;
    [Authored] private readonly SoundPackData? _hit;
    [Authored] private readonly SoundPackData _explosion = null!;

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

    private void OnTrajectoryCompleted() => _hit?.PlayAny(_audioSource);

    private void OnExplosion() => _explosion.PlayAny(_audioSource);
}
