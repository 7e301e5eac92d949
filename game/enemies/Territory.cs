using Game.Events;

namespace Game.Entity;

/// <summary>A side of the yard that the player frees by beating its waves, one after the other.</summary>
public sealed class Territory : Component
{
    [Authored] private readonly List<EnemyAttackWave> _waves = [];
    [Authored, FillsItself] private readonly List<SpawnPoint> _spawnPoints = [];

    public event Action? OnCaptured;

    public event Action? OnSpawnCompleted;

    /// <summary>Where the player starts the next wave.</summary>
    [Authored]
    public Transform StartWaveTile { get; private set; } = null!;

    /// <summary>Its waves open with a look at what is to be defended.</summary>
    [Authored]
    public bool IsTutorialWave { get; private set; }

    /// <summary>The enemies of the latest sub-wave, from the moment it begins.</summary>
    public List<IWaveSpawner> Spawned { get; private set; } = [];

    public EnemyAttackWave GetEnemyWaveBy(int index) => _waves[Math.Min(index, _waves.Count - 1)];

    public bool IsTerritoryWavesCompleted(int territoryWaveIndex) => territoryWaveIndex >= _waves.Count;

    public void Init(int waveIndex) => Spawned = [];

    public void Spawn(EnemyWave wave)
    {
        EventHolder<TerritoryEvents.OnTerritoryAttack>.CallEvent(new());
        var enemies = new Queue<IWaveSpawner>();

        foreach (var bundle in wave.EnemyBundle)
        {
            for (var i = 0; i < bundle.Count; i++)
                EventHolder<PoolEvents.Enemy.OnEnemyRequest>.CallEvent(new(bundle.Data.Type, enemy => Take(enemy, bundle.Data, enemies)));
        }

        Run(Appear(enemies, wave));
    }

    public void SpawnNextWave(EnemyWave wave)
    {
        Spawned = [];
        Spawn(wave);
    }

    /// <summary>Withdraws the present wave.</summary>
    public void RestoreSpawned()
    {
        StopRoutines();

        foreach (var enemy in Spawned)
            enemy.ImmediatelyRemove();
    }

    public void CallCapturedEvent() => OnCaptured?.Invoke();

    public void DestructFence(int territoryWaveIndex) { }

    public void RestoredFences(int territoryWaveIndex) { }

    private void Take(IWaveSpawner? enemy, EnemyData data, Queue<IWaveSpawner> enemies)
    {
        if (enemy is null)
            return;

        enemy.Activate();
        enemy.SetData(data);
        enemy.Deactivate();
        Spawned.Add(enemy);
        enemies.Enqueue(enemy);
    }

    private IEnumerator<Wait> Appear(Queue<IWaveSpawner> enemies, EnemyWave wave)
    {
        yield return Wait.EndOfFrame;

        for (var i = 0; enemies.TryDequeue(out var enemy); i++)
        {
            var place = _spawnPoints[i % _spawnPoints.Count].Transform;
            enemy.Activate();
            enemy.SetAt(place.Position, place.Forward);
            enemy.WaveAttackSpawn();
            yield return Wait.Seconds(wave.DelayPerUnit);
        }

        yield return Wait.Seconds(wave.DelayBeforeNext);
        OnSpawnCompleted?.Invoke();
    }
}

/// <summary>Where an enemy comes from, looking the way it will walk.</summary>
public sealed class SpawnPoint : Component;

/// <summary>One attack, from the horn to the last kill.</summary>
[Authored]
public sealed class EnemyAttackWave
{
    public WaveSequenceData LevelData { get; set; } = null!;
}
