namespace Game.Entity;

/// <summary>
/// Throws up earth when the enemy crawls out of it, thumps on the fence that it climbs, and raises dust when it falls. Heavy
/// ones make the ground tremble.
/// </summary>
public sealed class EarthEnemyView : GeneralEnemyView
{
    [Authored] private readonly ParticleSystem _earth = null!;
    [Authored] private readonly ParticleSystem _dust = null!;

    /// <summary>Seconds until a falling body hits the ground.</summary>
    [Authored] private readonly float _fallSeconds = 0.38f;

    /// <summary>Metres by which the view trembles.</summary>
    [Authored] private readonly float _weight;

    [Authored] private readonly AudioSource _thud = null!;
    [Authored] private readonly SoundPackData _thuds = null!;
    [Authored] private readonly SoundPackData _fenceThuds = null!;

    private Action? _hitGround;

    public override void OnSubscribeEvents()
    {
        Model.OnAppear += _earth.Play;
        Model.OnClimbFence += () => _fenceThuds.PlayAny(_thud);
        Model.OnDead += OnDead;

        if (_weight > 0)
            Model.OnBlow += HitGround;
    }

    private void OnDead() => World.Tweens.Call(_fallSeconds, _hitGround ??= HitGround).TiedTo(Object);

    private void HitGround()
    {
        _dust.Play();
        _thuds.PlayAny(_thud);

        if (_weight > 0)
            World.Cameras.Shake(Transform.Position, _weight);
    }
}
