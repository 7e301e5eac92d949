namespace Game.Entity;

/// <summary>Runs one routine for each enemy in the zone, from its entry until it leaves, dies, or the ammunition is spent.</summary>
public abstract class ZoneProcessTurretState<T>(T model, BaseStateSwitchView switcher, CoroutineHandler coroutineHandler, TurretState idle)
    : BaseModelTurretState<T>(model, switcher) where T : BaseZoneTurretModel
{
    private readonly Dictionary<IEnemyDamageable, Routine> _processes = [];
    private Action<IEnemyDamageable>? _onKilled;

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

        foreach (var (enemy, process) in _processes)
            End(enemy, process);

        _processes.Clear();
        Model.CallAttackOverEvent();
    }

    /// <summary>Begins the kind's work on an enemy.</summary>
    protected abstract Routine Seize(IEnemyDamageable enemy);

    /// <summary>Undoes what <see cref="Seize"/> has done besides starting the routine.</summary>
    protected virtual void Release(IEnemyDamageable enemy) { }

    private void OnEnemyEntered(IEnemyDamageable enemy)
    {
        if (_processes.ContainsKey(enemy))
            return;

        _processes.Add(enemy, Seize(enemy));
        enemy.OnEnemyKilled += _onKilled ??= OnEnemyExit;
    }

    private void OnEnemyExit(IEnemyDamageable enemy)
    {
        if (!_processes.Remove(enemy, out var process))
            return;

        End(enemy, process);

        if (_processes.Count == 0)
            Switcher.SetState(Model.IsAmmoFull ? idle : TurretState.Reload);
    }

    private void OnAmmoEmpty() => Switcher.SetState(TurretState.Reload);

    private void End(IEnemyDamageable enemy, Routine process)
    {
        coroutineHandler.KillCoroutine(process);
        enemy.OnEnemyKilled -= _onKilled;
        Release(enemy);
    }
}
