using Game.Events;

namespace Game.Entity;

/// <summary>
/// A side of the yard that the player frees by beating its waves, one after the other. The first enemies of the next wave
/// stand outside already; the others follow one by one, sub-wave after sub-wave.
/// </summary>
public sealed class Territory : Component, IChecked
{
    [Authored] private readonly List<EnemyAttackWave> _waves = [];
    [Authored, FillsItself] private readonly List<SpawnPoint> _spawnPoints = [];

    private bool _isUnderAttack;

    /// <summary>The last wave is beaten.</summary>
    public event Action? OnCaptured;

    /// <summary>All enemies of a sub-wave are on their way, and it is time for the next one.</summary>
    public event Action? OnSpawnCompleted;

    /// <summary>Where the player starts the next wave.</summary>
    [Authored]
    public Transform StartWaveTile { get; private set; } = null!;

    /// <summary>The territory's waves open with a look at what is to be defended.</summary>
    [Authored]
    public bool IsTutorialWave { get; private set; }

    /// <summary>The enemies of the latest sub-wave, from the moment it begins.</summary>
    public List<IWaveSpawner> Spawned { get; private set; } = [];

    /// <summary>The enemies of the present wave, except for those that rest in their pools again.</summary>
    public List<IWaveSpawner> AllWaveSpawned { get; private set; } = [];

    public int LastWaveIndex => _waves.Count - 1;

    /// <summary>Saved games may remember a wave that the list no longer has. Then its last one counts.</summary>
    public EnemyAttackWave GetEnemyWaveBy(int index) => _waves[Math.Min(index, LastWaveIndex)];

    public bool IsTerritoryWavesCompleted(int territoryWaveIndex) => territoryWaveIndex >= _waves.Count;

    public bool TryGetWaveIndex(WaveSequenceData wave, out int index)
    {
        var found = _waves.FindIndex(attack => attack.LevelData == wave);
        index = Math.Max(found, 0);
        return found >= 0;
    }

    /// <summary>Makes ready for a wave: its first enemies take their places and wait.</summary>
    public void Init(int waveIndex)
    {
        // The last wave may be beaten before it has waited for its next enemies.
        StopRoutines();
        (Spawned, AllWaveSpawned, _isUnderAttack) = ([], [], false);

        if (GetEnemyWaveBy(waveIndex).LevelData.TryGetWaveAt(0, out var wave))
            Run(Await(Request(Expand(wave).Take(_spawnPoints.Count))));
    }

    /// <summary>Begins a wave. The enemies that wait already are the first of its first sub-wave.</summary>
    public void Spawn(EnemyWave wave)
    {
        _isUnderAttack = true;
        EventHolder<TerritoryEvents.OnTerritoryAttack>.CallEvent(new());
        Run(Attack(Request(Expand(wave).Skip(Spawned.Count)), wave));
    }

    public void SpawnNextWave(EnemyWave wave)
    {
        Spawned = [];
        EventHolder<TerritoryEvents.OnTerritoryAttack>.CallEvent(new());
        Run(Attack(Request(Expand(wave)), wave));
    }

    /// <summary>Withdraws the present wave.</summary>
    public void RestoreSpawned()
    {
        StopRoutines();

        // Each one leaves the list on its way back.
        foreach (var enemy in AllWaveSpawned.ToArray())
            enemy.ImmediatelyRemove();
    }

    public void CallCapturedEvent() => OnCaptured?.Invoke();

    /// <summary>The wave is about to break in. The last one leaves nothing of the fences.</summary>
    public void DestructFence(int territoryWaveIndex)
    {
        var isLast = IsTerritoryWavesCompleted(territoryWaveIndex + 1);

        foreach (var (fence, preset) in GetEnemyWaveBy(territoryWaveIndex).FencePresets)
        {
            if (isLast)
                fence.FullDestruct();
            else
                fence.SetPreset(preset);
        }
    }

    public void InitFence(int territoryWaveIndex)
    {
        foreach (var (fence, preset) in GetEnemyWaveBy(territoryWaveIndex).FencePresets)
            fence.InitPreset(preset);
    }

    /// <summary>Hides the fences of a territory that a saved game has as freed.</summary>
    public void RemoveFence()
    {
        foreach (var (fence, _) in _waves[^1].FencePresets)
        {
            fence.Rescan();
            fence.Deactivate();
        }
    }

    /// <summary>The wave is tried again, so whatever it broke stands as before.</summary>
    public void RestoredFences(int territoryWaveIndex)
    {
        foreach (var (fence, preset) in GetEnemyWaveBy(territoryWaveIndex).FencePresets)
        {
            if (!fence.Object.IsSwitchedOn)
                fence.Activate();

            fence.Restore();
            fence.InitPreset(preset);
        }
    }

    void IChecked.Check(ContentCheck check)
    {
        check.That(_waves.Count > 0, nameof(_waves), "needs a wave, or nobody could free the territory.");
        check.That(_waves.TrueForAll(static wave => wave.MostEnemies > 0), nameof(_waves), "has one that lets nobody into the yard, so it would never end.");
        check.That(_spawnPoints.Count > 0, nameof(_spawnPoints), "needs a place for enemies to come from.");

        foreach (var point in _spawnPoints)
        {
            check.That(StartWaveTile is null || Vector3.Dot(point.GetSpawnDirection, StartWaveTile.Position - point.GetSpawnPosition) > 0, nameof(_spawnPoints),
                $"has {point.Object.Name} look away from the start tile. Its enemies look for the fence only straight ahead: turn it towards the yard.");
        }
    }

    protected override void OnEnable() => EventHolder<PoolEvents.Enemy.OnEnemyReturn>.AddListener(OnEnemyReturn);

    protected override void OnDisable() => EventHolder<PoolEvents.Enemy.OnEnemyReturn>.RemoveListener(OnEnemyReturn);

    private static IEnumerable<EnemyData> Expand(EnemyWave wave) => wave.EnemyBundle is null
        ? []
        : wave.EnemyBundle.SelectMany(static bundle => Enumerable.Repeat(bundle.Data, Math.Max(bundle.Count, 0)));

    /// <summary>An enemy that is back in its pool may go to a guard group next, and is no longer the wave's.</summary>
    private void OnEnemyReturn(PoolEvents.Enemy.OnEnemyReturn e) => AllWaveSpawned.Remove(e.Enemy);

    /// <summary>The pools answer at once, so that the wave's enemies can be counted before the first one is seen.</summary>
    private Queue<IWaveSpawner> Request(IEnumerable<EnemyData> wanted)
    {
        var enemies = new Queue<IWaveSpawner>();

        foreach (var data in wanted)
            EventHolder<PoolEvents.Enemy.OnEnemyRequest>.CallEvent(new(data.Type, enemy => Take(enemy, data, enemies)));

        return enemies;
    }

    private void Take(IWaveSpawner? enemy, EnemyData data, Queue<IWaveSpawner> enemies)
    {
        if (enemy is null)
            return;

        Spawned.Add(enemy);
        AllWaveSpawned.Add(enemy);
        enemy.Activate();
        enemy.SetData(data);
        enemy.Deactivate();
        enemies.Enqueue(enemy);
    }

    private List<SpawnPoint> ShufflePoints()
    {
        var points = _spawnPoints.ToList();
        World.Random.Shuffle(points);
        return points;
    }

    private IEnumerator<Wait> Await(Queue<IWaveSpawner> enemies)
    {
        yield return Wait.EndOfFrame;

        foreach (var point in ShufflePoints())
        {
            if (!enemies.TryDequeue(out var enemy))
                yield break;

            Place(enemy, point);

            // A wave that is started in the very frame in which it is made ready must not leave these enemies waiting.
            if (_isUnderAttack)
                enemy.WaveAttackSpawn();
            else
                enemy.WaveAwaitSpawn();
        }
    }

    private IEnumerator<Wait> Attack(Queue<IWaveSpawner> enemies, EnemyWave wave)
    {
        yield return Wait.EndOfFrame;
        var points = ShufflePoints();

        while (enemies.Count > 0)
        {
            if (HasRoom() && points.Find(static point => point.IsFree()) is { } point)
            {
                var enemy = enemies.Dequeue();
                Place(enemy, point);
                enemy.WaveAttackSpawn();
                yield return Wait.Seconds(wave.DelayPerUnit);
            }

            yield return Wait.EndOfFrame;
        }

        yield return Wait.Seconds(wave.DelayBeforeNext);
        yield return Wait.EndOfFrame;
        OnSpawnCompleted?.Invoke();
    }

    /// <summary>Fewer enemies of this wave are active than it allows at once.</summary>
    private bool HasRoom()
    {
        var present = 0;

        foreach (var enemy in AllWaveSpawned)
            present += enemy.IsActivateAndEnabled() ? 1 : 0;

        return present < GetEnemyWaveBy(TerritorySaveHandler.WaveIndex).MostEnemies;
    }

    private static void Place(IWaveSpawner enemy, SpawnPoint point)
    {
        enemy.Activate();
        enemy.SetAt(point.GetSpawnPosition, point.GetSpawnDirection);
    }
}
