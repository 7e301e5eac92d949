/*
 * Answers OnShoot by requesting a bullet of the weapon's type through an event, and fires it in
 * the callback. Fire places the bullet, activates it and sets its damage, then reports the shot
 * and starts Reload, which holds back further requests until the pause is over. The bullet's
 * lifetime event sends it back.
 */
using Game.Events;

namespace Game.Entity.Weapon;

/// <summary>Fires a bullet from the pool, and then waits.</summary>
public sealed class FireWeaponView : WeaponView
{
    [Authored, FillsItself] private readonly AimPoint _aimPoint = null!;

    private bool _isShootPossibe;

    public override void OnSubscribeEvents()
    {
        // Switching the gun off has ended the routine that would have allowed the next shot.
        _isShootPossibe = true;
        Model.OnShoot += OnShoot;
    }

    public override void OnUnsubscribeEvents() => Model.OnShoot -= OnShoot;

    private void OnShoot()
    {
        if (_isShootPossibe && Model.Data is { } data)
            EventHolder<PoolEvents.Ammo.OnBulletRequest>.CallEvent(new(data.BulletType, bullet => Fire(bullet as WeaponBulletController, data)));
    }

    private void Fire(WeaponBulletController? bullet, WeaponData data)
    {
        // No pause has begun at this point, so the next OnShoot simply asks again.
        if (bullet is null)
            return;

        var damage = Model.BoostHandler.Apply(BoostType.Damage, data.Damage);
        bullet.GetTransform().SetPose(_aimPoint.GetWorldPosition, _aimPoint.GetWorldRotation);
        bullet.Activate();
        bullet.SetCharacterDamage(Model.IsMultiply ? damage * Vantrel.remoteConfig.WeaponMultiplyValue : damage);
        bullet.OnLifeTimeOverEvent += Return;
        bullet.Fire();
        Model.CallOnShootedEvent();
        Run(Reload(data.DelayPerShooting));

        void Return(IBulletSpawnable spent)
        {
            // The same bullet may be handed out again, and a handler left on it would return it
            // twice at the end of its next flight.
            spent.OnLifeTimeOverEvent -= Return;
            EventHolder<PoolEvents.Ammo.OnBulletReturn>.CallEvent(new(data.BulletType, spent));
        }
    }

    private IEnumerator<Wait> Reload(float seconds)
    {
        _isShootPossibe = false;
        yield return Wait.Seconds(Model.BoostHandler.TryGetBoostBy(BoostType.ShootingSpeed, out var boost) ? boost.Apply(seconds) : seconds);
        _isShootPossibe = true;
    }
}
