/*
 * Fixes the data and component types of BasePoolObject for each kind of pooled thing; the lending,
 * returning and growing all happen in that base. Kinds whose objects ask for services pass an
 * InjectFabricaMethod on, and the others leave it out.
 */
using Game.UI;

namespace Game.Pool;

public sealed class WeaponBulletPoolObject(WeaponBulletPoolData data, PoolParent parent, InjectFabricaMethod fabrica)
    : BasePoolObject<WeaponBulletPoolData, WeaponBulletController>(data, parent, fabrica);

public sealed class BallisticBulletPoolObject(BallisticBulletPoolData data, PoolParent parent, InjectFabricaMethod fabrica)
    : BasePoolObject<BallisticBulletPoolData, BallisticBulletController>(data, parent, fabrica);

public sealed class ColtBulletPoolObject(ColtBulletPoolData data, PoolParent parent, InjectFabricaMethod fabrica)
    : BasePoolObject<ColtBulletPoolData, ColtBulletController>(data, parent, fabrica);

public sealed class MissileBulletPoolObject(MissileBulletPoolData data, PoolParent parent, InjectFabricaMethod fabrica)
    : BasePoolObject<MissileBulletPoolData, MissileBulletController>(data, parent, fabrica);

/// <summary>
/// The base constructor makes the smaller of DefaultCount and MaxCount: with 20 and 15, it stops at
/// 15. With an AsyncSpawnDelay of 0.1 they come one by one, 0.1 seconds apart.
/// </summary>
public sealed class ZombiePoolObject(ZombiePoolData data, PoolParent parent, InjectFabricaMethod fabrica)
    : BasePoolObject<ZombiePoolData, ZombieController>(data, parent, fabrica);

public sealed class ResourceVisualizerPoolObject(ResourceVisualizerPoolData data, PoolParent parent, InjectFabricaMethod fabrica)
    : BasePoolObject<ResourceVisualizerPoolData, ResourceVisualizerController>(data, parent, fabrica);

public sealed class WaypointsPoolObject(WaypointPoolData data, PoolParent parent, InjectFabricaMethod fabrica)
    : BasePoolObject<WaypointPoolData, WayPoint>(data, parent, fabrica);

/// <summary>
/// With no injecting factory, the base falls back to a plain FabricaMethod. Should
/// EnemyWarningController come to need services, take the factory here and pass it on.
/// </summary>
public sealed class EnemyGroupWarningPoolObject(EnemyGroupWarningPoolData data, PoolParent parent)
    : BasePoolObject<EnemyGroupWarningPoolData, EnemyWarningController>(data, parent);

public sealed class LootablesHBPoolObject(LootablesHBPoolData data, PoolParent parent)
    : BasePoolObject<LootablesHBPoolData, LootableHealthBar>(data, parent);

public sealed class FXPoolObject(FXPoolData data, PoolParent parent)
    : BasePoolObject<FXPoolData, FXSystem>(data, parent);
