namespace Game.Entity;

/// <summary>Runs one routine for each enemy in the zone, from its entry until it leaves, dies, or the ammunition is spent.</summary>
public abstract class ZoneProcessTurretState<T>(T model, BaseStateSwitchView switcher, CoroutineHandler coroutineHandler, TurretState idle)
    : BaseModelTurretState<T>(model, switcher) where T : BaseZoneTurretModel
{
    private readonly List<ZoneTurretProcess> _processes = [];

    protected CoroutineHandler Routines => coroutineHandler;

    public override void Enter()
    {
        Model.OnEnemyEnter += OnEnemyEntered;
        Model.OnEnemyExit += OnEnemyExit;
        Model.OnAmmoEmpty += OnAmmoEmpty;
        Model.CallAttackStartEvent();
    }

    public override void Exit()
    {
        Model.OnEnemyEnter -= OnEnemyEntered;
        Model.OnEnemyExit -= OnEnemyExit;
        Model.OnAmmoEmpty -= OnAmmoEmpty;

        while (_processes.Count > 0)
            End(_processes.Count - 1);

        Model.CallAttackOverEvent();
    }

    /// <summary>Begins the kind's work on an enemy.</summary>
    protected abstract Routine Seize(IEnemyDamageable enemy);

    /// <summary>Undoes what <see cref="Seize"/> has done besides starting the routine.</summary>
    protected virtual void Release(IEnemyDamageable enemy) { }

    private void OnEnemyEntered(IEnemyDamageable enemy)
    {
        if (IndexOf(enemy) >= 0)
            return;

        _processes.Add(new(enemy, Seize(enemy)));
        enemy.OnEnemyKilled += OnEnemyExit;
    }

    private void OnEnemyExit(IEnemyDamageable enemy)
    {
        if (IndexOf(enemy) is not (>= 0 and var index))
            return;

        End(index);

        if (_processes.Count == 0)
            Switcher.SetState(Model.IsAmmoFull ? idle : TurretState.Reload);
    }

    private void OnAmmoEmpty() => Switcher.SetState(TurretState.Reload);

    private int IndexOf(IEnemyDamageable enemy) => _processes.FindIndex(process => process.Enemy == enemy);

    private void End(int index)
    {
        var (enemy, process) = _processes[index];
        _processes.RemoveAt(index);
        coroutineHandler.KillCoroutine(process);
        enemy.OnEnemyKilled -= OnEnemyExit;
        Release(enemy);
    }
}

/// <summary>An enemy in a zone, and the routine that works on it.</summary>
public readonly record struct ZoneTurretProcess(IEnemyDamageable Enemy, Routine? Process);
