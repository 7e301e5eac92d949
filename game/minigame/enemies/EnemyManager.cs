namespace Game.MiniGame;

/// <summary>Switches all enemies of the scene on and off, and counts their deaths up to the target.</summary>
public sealed class EnemyManager : Component
{
    private readonly List<EnemyController> _enemies = [];

    public event Action? OnKill;

    /// <summary>Raised once; later deaths don't count.</summary>
    public event Action? OnTargetKillReached;

    [Authored]
    public int TargetKill { get; private set; } = 20;

    public int KilledCount { get; private set; }

    /// <summary>The enemies that were active when the scene began.</summary>
    public IReadOnlyList<EnemyController> Enemies => _enemies;

    public void EnableAll() => _enemies.ForEach(static enemy => enemy.EnableAI());

    public void DisableAll() => _enemies.ForEach(static enemy => enemy.DisableAI());

    public void HideHealthBars() => _enemies.ForEach(static enemy => enemy.Object.GetInChildren<EnemyHealthBar>()?.Hide());

    /// <summary>For a cut in a film: what a blast has thrown up would still be in the air behind it.</summary>
    public void HideDead() => _enemies.FindAll(static enemy => enemy.IsDeath).ForEach(static enemy => enemy.Object.SetActive(false));

    public void InvokeOnTargetKillReached()
    {
        OnTargetKillReached?.Invoke();
        StopCounting();
    }

    protected override void OnCreate()
    {
        World.Objects.FindAll(_enemies);

        foreach (var enemy in _enemies)
            enemy.OnDeath += OnEnemyDeath;

        if (_enemies.Count < TargetKill)
        {
            World.Log.Warning($"{this} asks for {TargetKill} kills, but the scene has {_enemies.Count} enemies. That many will do.");
            TargetKill = _enemies.Count;
        }
    }

    protected override void OnStart()
    {
        if (TargetKill == 0)
            InvokeOnTargetKillReached();
    }

    protected override void OnDestroy() => StopCounting();

    private void OnEnemyDeath()
    {
        KilledCount++;
        OnKill?.Invoke();

        if (KilledCount >= TargetKill)
            InvokeOnTargetKillReached();
    }

    private void StopCounting()
    {
        foreach (var enemy in _enemies)
            enemy.OnDeath -= OnEnemyDeath;
    }
}
