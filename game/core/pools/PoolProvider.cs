/*
 * Builds the scene's bullet and enemy pools once, in OnCreate, and answers pool events only while
 * enabled. OnCreate has to run before OnEnable, which uses the listeners made there. Each event
 * goes through a PoolRequester, which chooses the pool by type and throws if there is none.
 * Disabling removes the listeners but keeps the pools and their resting objects.
 */
using Game.Events;

namespace Game.Pool;

/// <summary>Keeps the scene's bullets and enemies, and lends them on requests over the event bus.</summary>
public sealed class PoolProvider : Component
{
    [Authored] private readonly PoolParent _bulletPoolParent = null!;
    [Authored] private readonly WeaponBulletPoolData _weaponBulletPoolData = null!;
    [Authored] private readonly BallisticBulletPoolData _ballisticBulletPoolData = null!;
    [Authored] private readonly ColtBulletPoolData _coltBulletPoolData = null!;
    /// <summary>
    /// Feeds the pool registered as BulletType.Missile.
    /// </summary>
    [Authored] private readonly MissileBulletPoolData _aimRocketBulletPoolData = null!;

    [Authored] private readonly PoolParent _enemyPoolParent = null!;

    /// <summary>One pool for each type of enemy. Of two for the same type, only the first is used.</summary>
    [Authored] private readonly List<ZombiePoolData> _zombiePoolDatas = [];

    [Inject] private readonly InjectFabricaMethod _fabricaMethod = null!;

    /// <summary>
    /// Its lambdas capture both requesters, and nothing else here holds the pools.
    /// </summary>
    private Listeners _requests = null!;

    /// <summary>
    /// Reads the authored list and not the pools, so it can answer before OnCreate. Where it is
    /// false, requesting that type throws.
    /// </summary>
    public bool Has(EnemyType type) => _zombiePoolDatas.Exists(pool => pool.EnemyType == type);

    protected override void OnCreate()
    {
        // A new BulletType needs its own Add here. The injected factory and the authored fields
        // must be set by now, as each pool constructor reads its data and may spawn at once.
        var bullets = new PoolRequester<BulletType, IBulletSpawnable>()
            .Add(BulletType.Weapon, new WeaponBulletPoolObject(_weaponBulletPoolData, _bulletPoolParent, _fabricaMethod))
            .Add(BulletType.Ballistic, new BallisticBulletPoolObject(_ballisticBulletPoolData, _bulletPoolParent, _fabricaMethod))
            .Add(BulletType.Colt, new ColtBulletPoolObject(_coltBulletPoolData, _bulletPoolParent, _fabricaMethod))
            .Add(BulletType.Missile, new MissileBulletPoolObject(_aimRocketBulletPoolData, _bulletPoolParent, _fabricaMethod));

        var enemies = new PoolRequester<EnemyType, IWaveSpawner>();

        // Each pool is typed by its data's EnemyType, and all of them rest their objects under the
        // same parent.
        foreach (var data in _zombiePoolDatas)
            enemies.Add(data.EnemyType, new ZombiePoolObject(data, _enemyPoolParent, _fabricaMethod));

        _requests = new Listeners()
            .On<PoolEvents.Ammo.OnBulletRequest>(asked => bullets.Apply(asked.BulletType, asked.OnRequest))
            .On<PoolEvents.Ammo.OnBulletReturn>(returned => bullets.Return(returned.BulletType, returned.Ammo))
            .On<PoolEvents.Enemy.OnEnemyRequest>(asked => enemies.Apply(asked.EnemyType, asked.OnRequest))
            .On<PoolEvents.Enemy.OnEnemySimpleRequest>(asked => enemies.Apply(asked.EnemyType, asked.OnRequest))
            .On<PoolEvents.Enemy.OnEnemyReturn>(returned => enemies.Return(returned.Type, returned.Enemy));
    }

    protected override void OnEnable() => _requests.Add();

    protected override void OnDisable() => _requests.Remove();
}
