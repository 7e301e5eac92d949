/*
 * Joins an enemy's health, senses and movement through a state machine. Construct builds the three
 * states and the conditions between them; Damage only changes health and raises events, and the
 * conditions then read IsDeath to bring on the death state. EnemyManager switches the AI and
 * counts deaths through OnDeath.
 */
namespace Game.MiniGame;

/// <summary>A zombie by the road: waits, chases the motorcycle once it has seen it, and falls as a ragdoll. It never does harm.</summary>
public sealed class EnemyController : StateDriven, IDamagable
{
    /// <summary>Solid, since shots pass through triggers.</summary>
    private Collider _enemyTrigger = null!;

    private EnemyVisionController _enemyVisionController = null!;
    private EnemyStatsHolder _statsHolder = null!;
    private bool _isDisabledAI;

    public event Action<DamageData>? OnDamage;

    public event Action? OnDeath;

    public Component Owner => this;

    public bool IsDeath => _statsHolder.Health <= 0;

    public DamageData LastDamageData { get; private set; }

    [Inject]
    public void Construct(
        EnemyVisionController vision, EnemyMover mover, EnemyAnimationController animation, EnemyStatsHolder statsHolder, RagdollController ragdoll)
    {
        (_enemyTrigger, _enemyVisionController, _statsHolder) = (Get<Collider>()!, vision, statsHolder);
        var idle = new Idle_EnemyState(mover, animation);
        var chasing = new Chasing_EnemyState(vision, mover, animation);
        var death = new Death_EnemyState(this, mover, ragdoll);

        // Switching the AI off sends a living enemy to idle and holds it there, as the other
        // transitions all need the AI on.
        Any(idle, () => !IsDeath && _isDisabledAI);
        At(idle, chasing, () => vision.HasTarget && !_isDisabledAI);
        At(chasing, idle, () => (!vision.HasTarget || mover.IsArrived) && !_isDisabledAI);
        // An enemy killed while its AI is off falls only once EnableAI is called.
        At(idle, death, () => IsDeath && !_isDisabledAI);
        At(chasing, death, () => IsDeath && !_isDisabledAI);
        stateMachine.SetState(idle);
    }

    public void EnableAI() => _isDisabledAI = false;

    public void DisableAI() => _isDisabledAI = true;

    /// <summary>
    /// Callers must check IsDeath first, as both events would be raised again for a dead enemy.
    /// With 10 health, a hit of 15 leaves -5, which counts as dead.
    /// </summary>
    public void Damage(DamageData data)
    {
        _statsHolder.Health -= data.damage;
        LastDamageData = data;
        OnDamage?.Invoke(data);

        if (!IsDeath)
            return;

        OnDeath?.Invoke();
        _enemyTrigger.Enabled = false;
    }

    protected override void OnCreate() => _enemyVisionController.Initialize();
}
