/*
 * Answers enemy requests in a running game with plain objects that a test steers by hand. The
 * constructor takes the scene's PoolProvider away and listens on the event bus in its place, so a
 * request's callback gets a new FakeEnemy before the request returns. All keeps them in the order
 * of the requests, and Living filters that list afresh each time it is enumerated.
 */
using System.Numerics;
using Engine;
using Game.Data;
using Game.Entity;
using Game.Events;
using Game.Pool;

namespace Tests.Core;

/// <summary>Stands in for the pools of a level: its enemies stand where they are put, and die when the test says so.</summary>
public sealed class FakeEnemies
{
    public FakeEnemies(GameRun run)
    {
        // The provider has to go first, or one request could be answered twice, by its pool and by
        // Add. A scene without one is left as it is.
        run.World.Objects.Find<PoolProvider>()?.Object.DestroyNow();
        EventHolder<PoolEvents.Enemy.OnEnemyRequest>.AddListener(request => request.OnRequest?.Invoke(Add()));
    }

    public List<FakeEnemy> All { get; } = [];

    public IEnumerable<FakeEnemy> Living => All.Where(enemy => enemy is { IsDead: false, IsRemoved: false });

    private FakeEnemy Add()
    {
        All.Add(new FakeEnemy());
        return All[^1];
    }
}

public sealed class FakeEnemy : IWaveSpawner
{
    private bool _isActive;

    public bool IsDead { get; private set; }

    public bool IsRemoved { get; private set; }

    public Vector3 Position { get; set; }

    public void Kill()
    {
        // Set before the event goes out, so that a listener who looks at Living no longer finds
        // this enemy there.
        IsDead = true;
        EventHolder<WaveEvents.OnEnemyKilled>.CallEvent(new(this));
    }

    public bool IsActivateAndEnabled() => _isActive && !IsDead;

    public Vector3 GetPosition() => Position;

    public void Activate() => _isActive = true;

    public void Deactivate() => _isActive = false;

    public void SetAt(Vector3 position, Vector3 direction) => Position = position;

    public void SetAt(Transform parent, Vector3 direction) => Position = parent.Position;

    public void ImmediatelyRemove() => IsRemoved = true;

    public void WaveAttackSpawn() { }

    public void WaveAwaitSpawn() { }

    public void MoveTo(Vector3 position) { }

    public void ZoneIdle(Vector3 point) { }

    public void ZoneAppear(Vector3 point) { }

    public void SetData(EnemyData data) { }
}
