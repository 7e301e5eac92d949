namespace Game.Entity;

/// <summary>A part of a preview that is thrown back by a pretended shot. A clip calls <see cref="Shoot"/>.</summary>
public sealed class PreviewBullet : Component
{
    [Authored] private readonly ParticleSystem? _flash;

    private Tween _shoot;
    private Vector3 _localDefaultPosition;

    public void Init() => _localDefaultPosition = Transform.LocalPosition;

    public void Shoot()
    {
        var settings = GameConfig.Instance.Turret.TurretAnimation;
        _shoot.Complete();
        Transform.LocalPosition = _localDefaultPosition;
        var thrownBack = _localDefaultPosition - (Vector3.Transform(Vector3.UnitZ, Transform.LocalRotation) * settings.ShootDistance);
        _shoot = Transform.TweenLocalPosition(thrownBack, settings.ShootDuration).Ease(settings.ShootCurve).Real();
        _flash?.Play();
    }

    protected override void OnCreate() => Init();
}
