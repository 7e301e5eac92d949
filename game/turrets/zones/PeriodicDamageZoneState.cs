namespace Game.Entity;

/// <summary>Hurts each enemy in the zone once in every period since its entry, with the damage that counted then.</summary>
public abstract class PeriodicDamageZoneState<T>(T model, BaseStateSwitchView switcher)
    : ZoneProcessTurretState<T>(model, switcher, TurretState.ZoneIdle) where T : BaseZoneTurretModel
{
    // PERF: a routine for each enemy would leave garbage whenever one crosses the zone's edge, which in a crowd is every frame.
    private readonly Dictionary<IEnemyDamageable, (double At, int Damage)> _nextHits = [];
    private readonly List<IEnemyDamageable> _due = [];

    /// <summary>Seconds of game time between two hits on one enemy.</summary>
    protected abstract float Period { get; }

    private double Now => Switcher.World.Time.Now;

    public override void LogicUpdate()
    {
        foreach (var (enemy, hit) in _nextHits)
        {
            if (Switcher.World.Time.HasReached(hit.At))
                _due.Add(enemy);
        }

        // A hit that kills releases the enemy, so the hits can't be dealt in the loop above.
        foreach (var enemy in _due)
        {
            if (!_nextHits.TryGetValue(enemy, out var hit))
                continue;

            _nextHits[enemy] = hit with { At = Now + Period };
            Hit(enemy, hit.Damage);
        }

        _due.Clear();
    }

    protected override void Seize(IEnemyDamageable enemy) => _nextHits.Add(enemy, (Now + Period, Model.Damage));

    protected override void Release(IEnemyDamageable enemy) => _nextHits.Remove(enemy);

    protected virtual void Hit(IEnemyDamageable enemy, int damage) => enemy.ApplyDamage(damage, isCharacter: false);
}
