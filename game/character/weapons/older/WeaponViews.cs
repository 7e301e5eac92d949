/*
 * Splits the work of one gun among views that meet only in the shared model. Aiming makes
 * AimWeaponView cast a ray, and a hit makes FireWeaponView request a bullet from the pool. Once
 * the bullet is fired, the model reports the shot and VFXWeaponView answers with particles. The
 * pause between shots is known to FireWeaponView alone, so the aiming side may ask at any time.
 */
using Game.Events;

namespace Game.Entity.Weapon;

public abstract class WeaponView : Initiable<WeaponModel>;

/// <summary>Pulls the trigger whenever an enemy stands before the muzzle.</summary>
public sealed class AimWeaponView : WeaponView
{
    [Authored, FillsItself] private readonly AimPoint _aimPoint = null!;

    public override void OnSubscribeEvents() => Model.OnAiming += OnAiming;

    public override void OnUnsubscribeEvents() => Model.OnAiming -= OnAiming;

    private void OnAiming()
    {
        var enemies = GameConfig.Instance.Character.Overlap.Layer;

        // The ray has no limit of length but tests just the configured layer, so things outside
        // that layer don't stop it.
        if (World.Physics.Ray(_aimPoint.GetWorldPosition, _aimPoint.GetForwardDirection, float.PositiveInfinity, enemies, out _))
            Model.CallShootEvent();
    }
}

/// <summary>Fires a bullet from the pool, and then waits.</summary>
public sealed class FireWeaponView : WeaponView
{
    [Authored, FillsItself] private readonly AimPoint _aimPoint = null!;

    /// <summary>
    /// False while a reload runs; requests in that time are dropped, not queued.
    /// </summary>
    private bool _isShootPossibe;

    public override void OnSubscribeEvents()
    {
        // Whatever it was waiting for when it was last switched off.
        _isShootPossibe = true;
        Model.OnShoot += OnShoot;
    }

    public override void OnUnsubscribeEvents() => Model.OnShoot -= OnShoot;

    private void OnShoot()
    {
        // The callback keeps the data read here, so bullet type, damage and pause belong to one
        // level, even if an upgrade comes before the bullet does.
        if (_isShootPossibe && Model.Data is { } data)
            EventHolder<PoolEvents.Ammo.OnBulletRequest>.CallEvent(new(data.BulletType, bullet => Fire(bullet as WeaponBulletController, data)));
    }

    private void Fire(WeaponBulletController? bullet, WeaponData data)
    {
        // With no bullet, or one of another type, no shot is reported and no reload starts, so the
        // next request can try again.
        if (bullet is null)
            return;

        // The boost is applied and rounded before the multiplier: 5 damage with a boost of 1.5
        // gives 7.5, rounded to 8, and a multiplier of 2 then makes 16.
        var damage = Model.BoostHandler.Apply(BoostType.Damage, data.Damage);
        // Placed before it is activated, so that it doesn't show up where it was last used.
        bullet.GetTransform().SetPose(_aimPoint.GetWorldPosition, _aimPoint.GetWorldRotation);
        bullet.Activate();
        bullet.SetCharacterDamage(Model.IsMultiply ? damage * Vantrel.remoteConfig.WeaponMultiplyValue : damage);
        // Subscribed before Fire, so that a life that ends at once isn't missed.
        bullet.OnLifeTimeOverEvent += Return;
        bullet.Fire();
        Model.CallOnShootedEvent();
        Run(Reload(data.DelayPerShooting));

        void Return(IBulletSpawnable spent)
        {
            // A pooled bullet can be fired again; a handler left on it would return it once more
            // for each earlier shot.
            spent.OnLifeTimeOverEvent -= Return;
            EventHolder<PoolEvents.Ammo.OnBulletReturn>.CallEvent(new(data.BulletType, spent));
        }
    }

    private IEnumerator<Wait> Reload(float seconds)
    {
        _isShootPossibe = false;
        // The boost multiplies the pause: 0.5 seconds with 0.8 become 0.4. It is read as the wait
        // begins, so a boost gained meanwhile counts from the next reload.
        yield return Wait.Seconds(Model.BoostHandler.TryGetBoostBy(BoostType.ShootingSpeed, out var boost) ? boost.Apply(seconds) : seconds);
        _isShootPossibe = true;
    }
}

public sealed class VFXWeaponView : WeaponView
{
    [Authored] private readonly ParticleSystem _muzzleShoot = null!;
    [Authored] private readonly ParticleSystem _bullets = null!;
    [Authored] private readonly ParticleSystem _multiplyFX = null!;

    /// <summary>
    /// Brings the glow in line with the model before the first event arrives.
    /// </summary>
    public override void OnInitializing() => ShowMultiplied();

    public override void OnSubscribeEvents()
    {
        Model.OnShow += ShowMultiplied;
        Model.OnHide += ShowMultiplied;
        Model.OnMultiplyStatusUpdated += ShowMultiplied;
        Model.OnShooted += OnShooted;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnShow -= ShowMultiplied;
        Model.OnHide -= ShowMultiplied;
        Model.OnMultiplyStatusUpdated -= ShowMultiplied;
        Model.OnShooted -= OnShooted;
    }

    /// <summary>
    /// Hiding puts the glow out while the multiplied state goes on, and showing the gun again
    /// brings it back.
    /// </summary>
    private void ShowMultiplied() => _multiplyFX.Object.SetActive(Model.IsShowed && Model.IsMultiply);

    private void OnShooted()
    {
        _muzzleShoot.Play();
        _bullets.Emit(1);
    }
}

public sealed class VisibilityWeaponView : WeaponView
{
    [Authored, FillsItself] private readonly ModelRenderer _mesh = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnShow += OnShow;
        Model.OnHide += OnHide;
        Model.OnUpdateMesh += OnUpdateMesh;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnShow -= OnShow;
        Model.OnHide -= OnHide;
        Model.OnUpdateMesh -= OnUpdateMesh;
    }

    private void OnShow() => _mesh.Enabled = true;

    private void OnHide() => _mesh.Enabled = false;

    /// <summary>
    /// Changes the looks without touching Enabled, so a hidden gun stays hidden through an upgrade.
    /// </summary>
    private void OnUpdateMesh(Model? mesh) => _mesh.Model = mesh;
}
