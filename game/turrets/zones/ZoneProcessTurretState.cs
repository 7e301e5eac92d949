/*
 * Keeps the set of enemies being worked on while the turret attacks. Entry adds and seizes an
 * enemy; exit or death removes and releases it. When the set runs empty or the ammunition does,
 * the state switches, and Exit releases whoever is left.
 */
namespace Game.Entity;

/// <summary>Works on each enemy in the zone, from its entry until it leaves, dies, or the ammunition is spent.</summary>
public abstract class ZoneProcessTurretState<T>(T model, BaseStateSwitchView switcher, TurretState idle)
    : BaseModelTurretState<T>(model, switcher) where T : BaseZoneTurretModel
{
    private Action<IEnemyDamageable>? _onKilled;

    protected HashSet<IEnemyDamageable> Enemies { get; } = [];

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

        // OnEnemyExit would change the set during this loop and switch states again, so only End
        // is called.
        foreach (var enemy in Enemies)
            End(enemy);

        Enemies.Clear();
        Model.CallAttackOverEvent();
    }

    /// <summary>Begins the kind's work on an enemy.</summary>
    protected abstract void Seize(IEnemyDamageable enemy);

    /// <summary>Undoes what <see cref="Seize"/> has done.</summary>
    protected abstract void Release(IEnemyDamageable enemy);

    private void OnEnemyEntered(IEnemyDamageable enemy)
    {
        // A trigger reload reports enemies inside again; a second Seize or death listener must not
        // follow.
        if (!Enemies.Add(enemy))
            return;

        Seize(enemy);
        enemy.OnEnemyKilled += _onKilled ??= OnEnemyExit;
    }

    private void OnEnemyExit(IEnemyDamageable enemy)
    {
        if (!Enemies.Remove(enemy))
            return;

        End(enemy);

        // With one shot spent the magazine is not full, so the turret reloads instead of idling.
        if (Enemies.Count == 0)
            Switcher.SetState(Model.IsAmmoFull ? idle : TurretState.Reload);
    }

    private void OnAmmoEmpty() => Switcher.SetState(TurretState.Reload);

    private void End(IEnemyDamageable enemy)
    {
        enemy.OnEnemyKilled -= _onKilled;
        Release(enemy);
    }
}
