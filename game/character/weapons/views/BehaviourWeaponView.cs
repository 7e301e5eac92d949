using Game.MVC;

namespace Game.Entity.Guns;

/// <summary>Fires one of the guns, and then waits. Two guns take turns.</summary>
public class BehaviourWeaponView(WeaponModel model, WeaponInspector inspector, IReadOnlyList<Gun> guns, IPerkBonusProvider perkBonusProvider)
    : View<WeaponModel>(model)
{
    private int _currentGun;

    protected override void OnSubscribeEvents()
    {
        Model.OnShoot += OnShoot;
        Model.OnAimComplete += Model.ShootPossible;
    }

    protected override void OnUnsubscribeEvents()
    {
        Model.OnShoot -= OnShoot;
        Model.OnAimComplete -= Model.ShootPossible;
    }

    protected virtual void OnShoot(Aim aim)
    {
        FireNext(aim, CalculateDamage());
        Model.ShootUnpossible(CalculateFrequency(inspector.DelayPerBullet));
    }

    /// <summary>Of one bullet.</summary>
    protected int CalculateDamage()
    {
        var damage = Model.BoostHandler.Apply(BoostType.Damage, perkBonusProvider.ModifyGunDamageByPerks(Model.Data!.Damage));
        return Model.IsMultiply ? damage * Vantrel.remoteConfig.WeaponMultiplyValue : damage;
    }

    /// <summary>Seconds until the next shot, from those that content has set.</summary>
    protected float CalculateFrequency(float delay)
    {
        delay = perkBonusProvider.ModifyGunShootingSpeedByPerks(delay);
        return Model.BoostHandler.TryGetBoostBy(BoostType.ShootingSpeed, out var boost) ? boost.Apply(delay) : delay;
    }

    protected void FireNext(Aim aim, int damage)
    {
        var gun = guns[_currentGun];
        _currentGun = (_currentGun + 1) % guns.Count;

        for (var i = 0; i < inspector.BulletsCountPerShot; i++)
            Fire(gun, aim, damage);

        Model.CallShootedEvent(gun);
    }

    private void Fire(Gun gun, Aim aim, int damage)
    {
        var muzzle = gun.FirePoint.GetWorldPosition;
        var ahead = Vector3.Dot(muzzle - aim.Origin, aim.Direction);

        // A long barrel reaches past a close enemy: then the bullet starts at the enemy.
        var (start, direction) = ahead < aim.Distance ? (muzzle, (aim.Target - muzzle).Flat()) : (aim.Target, aim.Direction);
        var bullet = gun.World.Pools.Take(inspector.Bullet, start, Maths.LookRotation(direction));
        bullet.SetCharacterDamage(damage);
        bullet.Fire(CalculateShootingSpread(gun.World.Random));
    }

    /// <summary>Never upwards, over the heads of the enemies.</summary>
    private Vector3 CalculateShootingSpread(RandomSource random)
    {
        var spread = inspector.ShootingSpread;
        return new Vector3(random.Range(-spread, spread), random.Range(-spread, 0), random.Range(-spread, spread));
    }
}
