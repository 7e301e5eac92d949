namespace Game.Pool;

/// <summary>A pool of enemies, for those who know no more than a type.</summary>
public interface IEnemyRequest
{
    IWaveSpawner? GetEnemy();

    void SetEnemy(IWaveSpawner waveSpawner);

    bool IsType(EnemyType type);
}

public abstract class EnemyPoolRequest<T, C>(EnemyType enemyType, BasePoolObject<T, C> enemyPool) : IEnemyRequest
    where T : BasePoolObjectData<C>
    where C : Component, IWaveSpawner
{
    public IWaveSpawner? GetEnemy() => enemyPool.GetPooledObject();

    public void SetEnemy(IWaveSpawner waveSpawner) => enemyPool.SetPooledObject((C)waveSpawner);

    public bool IsType(EnemyType type) => type == enemyType;
}

public sealed class ZombieRequest(ZombiePoolData data, PoolParent parent, InjectFabricaMethod fabrica)
    : EnemyPoolRequest<ZombiePoolData, ZombieController>(data.EnemyType, new ZombiePoolObject(data, parent, fabrica));

/// <summary>Finds the pool for a type of enemy; the first one counts.</summary>
public sealed class EnemyRequester(IReadOnlyList<IEnemyRequest> enemyRequests)
{
    /// <summary>Hands over an enemy inside the call, or nothing if the pool fails.</summary>
    public void Apply(EnemyType type, Action<IWaveSpawner?>? onGet) => onGet?.Invoke(Find(type).GetEnemy());

    public void Return(EnemyType type, IWaveSpawner waveSpawner) => Find(type).SetEnemy(waveSpawner);

    private IEnemyRequest Find(EnemyType type)
    {
        for (var i = 0; i < enemyRequests.Count; i++)
        {
            if (enemyRequests[i].IsType(type))
                return enemyRequests[i];
        }

        throw new InvalidOperationException($"No pool keeps enemies of type {type}. Give its data to the {nameof(PoolProvider)}.");
    }
}
