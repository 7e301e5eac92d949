/*
 * Fills Model.EnemiesInArea from the zone's enter and exit events, whatever state the turret is
 * in. When AttackState raises OnAttack, this view damages the whole set and then reports the
 * attack as done.
 */
namespace Game.Entity;

/// <summary>Keeps the set of enemies in the well's zone, in every state, and hurts them all for each attack.</summary>
public sealed class AttackGravityAOEView : GravityAOETurretView
{
    private readonly List<IDamagable> _attacked = [];
    /// <summary>
    /// One delegate serves both subscribing and unsubscribing. It is set in OnInitializing, which
    /// must run before the first enemy enters.
    /// </summary>
    private Action<IEnemyDamageable> _onKilled = null!;

    public override void OnInitializing() => _onKilled = OnEnemyExit;

    public override void OnSubscribeEvents()
    {
        Model.OnEnemyEnter += OnEnemyEnter;
        Model.OnEnemyExit += OnEnemyExit;
        Model.OnTriggerReload += ForgetAll;
        Model.OnAttack += OnAttack;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnEnemyEnter -= OnEnemyEnter;
        Model.OnEnemyExit -= OnEnemyExit;
        Model.OnTriggerReload -= ForgetAll;
        Model.OnAttack -= OnAttack;
        ForgetAll();
    }

    private void OnEnemyEnter(IEnemyDamageable enemy)
    {
        // Add is false for an enemy already inside, so a repeated entry does not subscribe twice
        // and one exit is enough to undo it.
        if (Model.EnemiesInArea.Add(enemy))
            enemy.OnEnemyKilled += _onKilled;
    }

    private void OnEnemyExit(IEnemyDamageable enemy)
    {
        if (Model.EnemiesInArea.Remove(enemy))
            enemy.OnEnemyKilled -= _onKilled;
    }

    /// <summary>
    /// Goes through OnEnemyExit instead of clearing the set, so that each enemy also loses its kill
    /// subscription.
    /// </summary>
    private void ForgetAll()
    {
        // Remove does not invalidate a HashSet's enumerator in current .NET, so the set may shrink
        // during the loop. An Add here would throw.
        foreach (var enemy in Model.EnemiesInArea)
            OnEnemyExit((IEnemyDamageable)enemy);
    }

    private void OnAttack()
    {
        // A copy, because the killed leave the set.
        _attacked.Clear();
        _attacked.AddRange(Model.EnemiesInArea);

        foreach (var enemy in _attacked)
            enemy.ApplyDamage(Model.Damage, isCharacter: false);

        Model.CallAttackedEvent();
    }
}
