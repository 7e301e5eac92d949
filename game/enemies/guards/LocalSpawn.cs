namespace Game.Entity;

/// <summary>
/// A group whose dead are replaced: new ones come out of a hole, one after the other, and walk to the empty places. Or it
/// sends the whole group once, on request.
/// </summary>
public sealed class LocalSpawn : GuardSpawner
{
    private readonly Queue<SpawnZoneRequest> _spawnQueue = new();

    /// <summary>The group is there from the beginning.</summary>
    [Authored] private readonly bool _isIndependently;
    [Authored] private readonly float _spawnDelay = 5;
    [Authored] private readonly Transform _spawnPoint = null!;

    private Routine? _spawnProcess;

    /// <summary>Sends the whole group out of the hole. Their dead are not replaced.</summary>
    public void SingleSpawn()
    {
        _enemies.Clear();
        _spawnQueue.Clear();

        foreach (var request in _requests)
            _spawnQueue.Enqueue(request);

        _spawnProcess ??= Run(SingleSpawnProcess());
    }

    protected override void OnStart()
    {
        if (_isIndependently)
            InitSpawn();
    }

    protected override void OnKilled(SpawnedEnemy guard)
    {
        _spawnQueue.Enqueue(new SpawnZoneRequest { EnemyData = guard.Data, TargetPoint = guard.TargetPoint });
        _spawnProcess ??= Run(SpawnProcess());
    }

    /// <summary>Disabling ends the routine, so its handle must not keep the next one from starting.</summary>
    protected override void OnDisable() => _spawnProcess = null;

    protected override void OnEnable()
    {
        if (_spawnQueue.Count > 0)
            _spawnProcess ??= Run(SpawnProcess());
    }

    private void InitSpawn()
    {
        foreach (var request in _requests)
            Request(request, OnInitSpawn);
    }

    private IEnumerator<Wait> SpawnProcess()
    {
        while (_spawnQueue.Count > 0)
        {
            yield return Wait.Seconds(_spawnDelay);

            if (_spawnQueue.TryDequeue(out var request))
                Request(request, OnPathPointSpawn);
        }

        _spawnProcess = null;
    }

    private IEnumerator<Wait> SingleSpawnProcess()
    {
        while (_spawnQueue.TryDequeue(out var request))
        {
            Request(request, OnSingleSpawn);
            yield return Wait.Seconds(_spawnDelay);
        }

        _spawnProcess = null;
    }

    private void OnPathPointSpawn(IWaveSpawner waveSpawner, EnemyData data, Transform targetPoint)
    {
        waveSpawner.SetData(data);
        waveSpawner.Activate();
        waveSpawner.SetAt(_spawnPoint.Position, _spawnPoint.Forward);
        waveSpawner.ZoneAppear(targetPoint.Position);
        Watch(waveSpawner, data, targetPoint);
    }

    private void OnSingleSpawn(IWaveSpawner waveSpawner, EnemyData data, Transform targetPoint)
    {
        waveSpawner.SetData(data);
        waveSpawner.Activate();
        waveSpawner.SetAt(_spawnPoint, _spawnPoint.Forward);
        waveSpawner.ZoneAppear(targetPoint.Position);
    }
}
