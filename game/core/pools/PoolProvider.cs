namespace Game.Pool;

/// <summary>Keeps the scene's bullets and enemies, and lends them to whoever asks over the event bus.</summary>
public sealed class PoolProvider : Component
{
    [Authored] private readonly PoolParent _bulletPoolParent = null!;
    [Authored] private readonly WeaponBulletPoolData _weaponBulletPoolData = null!;
    [Authored] private readonly BallisticBulletPoolData _ballisticBulletPoolData = null!;
    [Authored] private readonly ColtBulletPoolData _coltBulletPoolData = null!;
    [Authored] private readonly MissileBulletPoolData _aimRocketBulletPoolData = null!;

    [Authored] private readonly PoolParent _enemyPoolParent = null!;

    /// <summary>One for each type of enemy. Of two for the same type, only the first is used.</summary>
    [Authored] private readonly List<ZombiePoolData> _zombiePoolDatas = [];

    [Inject] private readonly InjectFabricaMethod _fabricaMethod = null!;

    private BasePoolHandler[] _poolHandlers = [];

    protected override void OnCreate() => _poolHandlers =
    [
        new BulletPoolHandler(
            new WeaponBulletRequest(_weaponBulletPoolData, _bulletPoolParent, _fabricaMethod),
            new BallisticBulletRequest(_ballisticBulletPoolData, _bulletPoolParent, _fabricaMethod),
            new ColtBulletRequest(_coltBulletPoolData, _bulletPoolParent, _fabricaMethod),
            new MissileBulletRequest(_aimRocketBulletPoolData, _bulletPoolParent, _fabricaMethod)),
        new ZombiePoolHandler([.. _zombiePoolDatas.Select(data => new ZombieRequest(data, _enemyPoolParent, _fabricaMethod))]),
    ];

    protected override void OnEnable()
    {
        foreach (var handler in _poolHandlers)
            handler.Subscribe();
    }

    protected override void OnDisable()
    {
        foreach (var handler in _poolHandlers)
            handler.Unsubscribe();
    }
}
