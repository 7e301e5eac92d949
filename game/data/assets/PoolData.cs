using Game.UI;

namespace Game.Data;

/// <summary>What a pool holds, and how many.</summary>
[Authored, NotBelow0]
public abstract class BasePoolObjectData<T> : Asset, IChecked where T : Component
{
    /// <summary>The template to copy.</summary>
    public T Spawnable { get; init; } = null!;

    /// <summary>How many a new pool makes, one after the other.</summary>
    public int DefaultCount { get; init; }

    /// <summary>How many more it makes at once when it has run out.</summary>
    public int ExpandCount { get; init; }

    /// <summary>Cuts <see cref="DefaultCount"/>. A pool that has to grow beyond it complains, but grows.</summary>
    public int MaxCount { get; init; }

    /// <summary>Seconds before each of the first ones.</summary>
    public float AsyncSpawnDelay { get; init; }

    void IChecked.Check(ContentCheck check) => check.IsAbove0(ExpandCount, "an empty pool hands out nothing");
}

public sealed class WeaponBulletPoolData : BasePoolObjectData<WeaponBulletController>;
public sealed class BallisticBulletPoolData : BasePoolObjectData<BallisticBulletController>;
public sealed class ColtBulletPoolData : BasePoolObjectData<ColtBulletController>;
public sealed class MissileBulletPoolData : BasePoolObjectData<MissileBulletController>;
public sealed class EnemyGroupWarningPoolData : BasePoolObjectData<EnemyWarningController>;
public sealed class ResourceVisualizerPoolData : BasePoolObjectData<ResourceVisualizerController>;
public sealed class LootablesHBPoolData : BasePoolObjectData<LootableHealthBar>;
public sealed class FXPoolData : BasePoolObjectData<FXSystem>;
public sealed class WaypointPoolData : BasePoolObjectData<WayPoint>;

public sealed class ZombiePoolData : BasePoolObjectData<ZombieController>
{
    public EnemyType EnemyType { get; init; }
}
