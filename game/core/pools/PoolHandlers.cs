/*
 * Connects event bus requests to pools: a handler listens between Subscribe and Unsubscribe and
 * forwards each event to its requester. The requester picks the pool by the type in the event and
 * runs the event's OnRequest callback before the forwarding call returns. The pools come in with
 * the constructor's requests, so they keep their objects while the handler is unsubscribed.
 */
using Game.Events;

namespace Game.Pool;

/// <summary>Answers the requests for one family of pooled objects.</summary>
public abstract class BasePoolHandler
{
    public abstract void Subscribe();

    public abstract void Unsubscribe();
}

public sealed class BulletPoolHandler(params IReadOnlyList<IBulletRequest> requests) : BasePoolHandler
{
    /// <summary>
    /// Keeps the order of the requests, which decides between two of the same type.
    /// </summary>
    private readonly BulletRequester _bulletRequester = new(requests);

    public override void Subscribe()
    {
        EventHolder<PoolEvents.Ammo.OnBulletRequest>.AddListener(OnBulletRequest);
        EventHolder<PoolEvents.Ammo.OnBulletReturn>.AddListener(OnBulletReturn);
    }

    public override void Unsubscribe()
    {
        // Naming the method again makes a new delegate, but it equals the added one because target
        // and method are the same. A lambda written out twice would not match.
        EventHolder<PoolEvents.Ammo.OnBulletRequest>.RemoveListener(OnBulletRequest);
        EventHolder<PoolEvents.Ammo.OnBulletReturn>.RemoveListener(OnBulletReturn);
    }

    /// <summary>
    /// Without an OnRequest callback no pool is even looked up, because ?. skips the arguments too,
    /// so no bullet leaves the queue.
    /// </summary>
    private void OnBulletRequest(PoolEvents.Ammo.OnBulletRequest request) => _bulletRequester.Apply(request.BulletType, request.OnRequest);

    private void OnBulletReturn(PoolEvents.Ammo.OnBulletReturn returned) => _bulletRequester.Return(returned.BulletType, returned.Ammo);
}

public sealed class ZombiePoolHandler(IReadOnlyList<IEnemyRequest> requests) : BasePoolHandler
{
    private readonly EnemyRequester _enemyRequester = new(requests);

    public override void Subscribe()
    {
        EventHolder<PoolEvents.Enemy.OnEnemyRequest>.AddListener(OnEnemyRequest);
        EventHolder<PoolEvents.Enemy.OnEnemySimpleRequest>.AddListener(OnEnemySimpleRequest);
        EventHolder<PoolEvents.Enemy.OnEnemyReturn>.AddListener(OnEnemyReturn);
    }

    public override void Unsubscribe()
    {
        EventHolder<PoolEvents.Enemy.OnEnemyRequest>.RemoveListener(OnEnemyRequest);
        EventHolder<PoolEvents.Enemy.OnEnemySimpleRequest>.RemoveListener(OnEnemySimpleRequest);
        EventHolder<PoolEvents.Enemy.OnEnemyReturn>.RemoveListener(OnEnemyReturn);
    }

    private void OnEnemyRequest(PoolEvents.Enemy.OnEnemyRequest request) => _enemyRequester.Apply(request.EnemyType, request.OnRequest);

    /// <summary>
    /// Served just like OnEnemyRequest; only the event type differs.
    /// </summary>
    private void OnEnemySimpleRequest(PoolEvents.Enemy.OnEnemySimpleRequest request) => _enemyRequester.Apply(request.EnemyType, request.OnRequest);

    private void OnEnemyReturn(PoolEvents.Enemy.OnEnemyReturn returned) => _enemyRequester.Return(returned.Type, returned.Enemy);
}
