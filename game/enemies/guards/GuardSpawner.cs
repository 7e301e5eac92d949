/*
 * Asks the pool for enemies by an event and gets each one back in a callback, which hands it to
 * the Placement that the caller chose. A placement sets the enemy up and, if its death matters,
 * passes it to Watch. When a watched guard dies it leaves _enemies, and OnKilled lets the subclass
 * decide what follows.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>A living guard, and the place that it guards.</summary>
public sealed record SpawnedEnemy(IEnemyDamageable Enemy, EnemyData Data, Transform TargetPoint);

/// <summary>Brings guards into the level, and notices when one of them falls.</summary>
public abstract class GuardSpawner : Component
{
    [Authored] protected readonly List<SpawnZoneRequest> _requests = [];

    protected readonly List<SpawnedEnemy> _enemies = [];

    protected delegate void Placement(IWaveSpawner waveSpawner, EnemyData data, Transform targetPoint);

    protected static void Request(SpawnZoneRequest request, Placement place) => EventHolder<PoolEvents.Enemy.OnEnemySimpleRequest>.CallEvent(
        new(request.EnemyData.Type, enemy =>
        {
            // Watch casts to this interface, so an enemy without it is not placed.
            if (enemy is IEnemyDamageable)
                place(enemy, request.EnemyData, request.TargetPoint);
        }));

    /// <summary>Puts a new guard at its place at once.</summary>
    protected void OnInitSpawn(IWaveSpawner waveSpawner, EnemyData data, Transform targetPoint)
    {
        waveSpawner.SetData(data);
        waveSpawner.Activate();
        // The second argument is a heading: a random one, level with the ground.
        waveSpawner.SetAt(targetPoint, new Vector3(World.Random.Range(-1f, 1), 0, World.Random.Range(-1f, 1)));
        waveSpawner.ZoneIdle(targetPoint.Position);
        Watch(waveSpawner, data, targetPoint);
    }

    protected void Watch(IWaveSpawner waveSpawner, EnemyData data, Transform targetPoint)
    {
        var enemy = (IEnemyDamageable)waveSpawner;
        _enemies.Add(new SpawnedEnemy(enemy, data, targetPoint));
        enemy.OnEnemyKilled += OnEnemyKilled;
    }

    protected abstract void OnKilled(SpawnedEnemy guard);

    protected override void OnDestroy()
    {
        foreach (var guard in _enemies)
            guard.Enemy.OnEnemyKilled -= OnEnemyKilled;
    }

    private void OnEnemyKilled(IEnemyDamageable enemy)
    {
        // Each Watch adds one handler, so it comes off here; otherwise an enemy that is watched
        // again would report its death twice.
        enemy.OnEnemyKilled -= OnEnemyKilled;

        // The list may have been emptied meanwhile, as LocalSpawn.SingleSpawn does; such a death
        // is ignored.
        if (_enemies.Find(guard => guard.Enemy == enemy) is not { } killed)
            return;

        _enemies.Remove(killed);
        OnKilled(killed);
    }
}
