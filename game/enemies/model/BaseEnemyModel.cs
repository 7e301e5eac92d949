namespace Game.Entity;

/// <summary>
/// What an enemy knows, and the hub by which its controller, its states and its views hear of each other: each of them
/// calls a method here, which raises the event for the others.
/// </summary>
public partial class BaseEnemyModel : BaseModel
{
    private int _currentHealth;
    private int _maxHealth;
    private int _damage;

    /// <summary>A new life begins.</summary>
    public event Action? OnInit;

    /// <summary>A life is over, by death or because the enemy was removed.</summary>
    public event Action? OnRestore;
    public event Action? OnHealthInit;

    /// <summary>With the greatest health, and what is left of it.</summary>
    public event Action<int, int>? OnHealthUpdate;
    public event Action? OnDamaged;
    public event Action<int>? OnDamageVisualize;

    /// <summary>The stagger from the last hit is over.</summary>
    public event Action? OnDamagedOver;
    public event Action? OnHealthOver;

    /// <summary>The attack animation has reached its blow, whether or not that hits.</summary>
    public event Action? OnBlow;
    public event Action? OnDead;

    /// <summary>The dead enemy falls on its face.</summary>
    public event Action? OnDeadForward;

    /// <summary>The dead enemy falls on its back.</summary>
    public event Action? OnDeadBackward;

    [Authored]
    public EnemyData EnemyData { get; private set; } = null!;

    /// <summary>From its death to its next life.</summary>
    public bool IsDead { get; private set; }

    public bool IsRunning { get; private set; }

    /// <summary>Boosts of this life. The first one for received damage counts.</summary>
    public BoostHandler BoostHandler { get; private set; } = new();

    /// <summary>Health, damage and speeds are read from it at the next activation.</summary>
    public void SetData(EnemyData data) => EnemyData = data;

    public void Init(RandomSource random)
    {
        IsDead = false;
        _currentHealth = _maxHealth = EnemyData.Health;
        _damage = EnemyData.Damage;
        IsPathCompleted = false;
        Target = null;
        OverlapRadius = EnemyData.Radius;
        BoostHandler = new BoostHandler();
        IsRunning = EnemyData.WalkingType switch
        {
            WalkingType.Run => true,
            WalkingType.Walk => false,
            _ => EnemyData.RunningPossibility >= random.Whole(0, 100),
        };
        OnHealthInit?.Invoke();
        OnInit?.Invoke();
    }

    public void Restore() => OnRestore?.Invoke();

    public void CallReceiveDamageEvent(int damage, bool isCharacter)
    {
        if (IsDead)
            return;

        if (!isCharacter)
            damage = BoostHandler.Apply(BoostType.DamageReceive, damage);

        _currentHealth = Math.Max(_currentHealth - damage, 0);
        OnHealthUpdate?.Invoke(_maxHealth, _currentHealth);
        OnDamaged?.Invoke();
        OnDamageVisualize?.Invoke(damage);

        if (_currentHealth == 0)
            OnHealthOver?.Invoke();
    }

    public void CallDamagedOverEvent() => OnDamagedOver?.Invoke();

    public void CallDeadEvent()
    {
        IsDead = true;
        OnDead?.Invoke();

        if (IsObstacleAhead?.Invoke() == true)
            OnDeadBackward?.Invoke();
        else
            OnDeadForward?.Invoke();
    }

    /// <summary>Deals the enemy's blow, unless the target has stepped away.</summary>
    public void CallTargetAttackedEvent()
    {
        OnBlow?.Invoke();

        if ((AttackPlace?.GetPosition ?? Target?.GetPosition()) is not { } aim)
            return;

        if (Vector3.Distance(aim.Flat(), CallEnemyPositionRequestEvent().Flat()) <= EnemyData.AttackDistance)
            Target?.ApplyDamage(_damage, isCharacter: false);
    }
}

public sealed class ZombieModel : BaseEnemyModel;
