namespace Game.Entity;

/// <summary>
/// What the player's character knows, and the hub by which his controller, his states and his views hear of each other:
/// each of them calls a method here, which raises the event for the others.
/// </summary>
public sealed partial class CharacterModel : BaseModel
{
    private IPerkBonusProvider _perkBonusProvider = null!;
    private readonly Hunters _enemiesHounting = new();

    public event Action? OnInit;
    public event Action? OnRestore;

    /// <summary>With the health that is left, and the greatest.</summary>
    public event Action<int, int>? OnDamaged;
    public event Action<int>? OnDamageVisualize;

    /// <inheritdoc cref="OnDamaged"/>
    public event Action<int, int>? OnHealthRecovered;
    public event Action<int>? OnRecoveryVisualize;
    public event Action? OnHealthOver;

    /// <summary>The character has full health again at once, by a restart or by a change of perks.</summary>
    public event Action? OnHealthReset;
    public event Action? OnTerritoryAttackStart;
    public event Action? OnTerritoryAttackComplete;
    public event Action? OnLevelUp;
    public event Action? OnBoostActivate;
    public event Action? OnBoostDeactivate;
    public event Action? OnBoostToolStart;
    public event Action? OnBoostToolComplete;
    public event Action? OnHiddenOverlayEnable;
    public event Action? OnHiddenOverlayDisable;
    public event Action? OnCharacterFocusBlock;
    public event Action? OnCharacterFocusUnblock;

    /// <summary>The class of the state entered last, for tests and debugging.</summary>
    public string StateName { get; private set; } = "";

    public BoostHandler BoostHandler { get; } = new();

    /// <summary>A wave attacks the yard.</summary>
    public bool IsTerritoryAttack { get; private set; }

    /// <summary>At 0 he is dead, until the level begins anew.</summary>
    public int CurrentHealth { get; private set; }

    public int MaxHealth => _perkBonusProvider.ModifyMaxCharacterHPByPerks(GameConfig.Instance.Character.Attributes.Health);

    public bool IsHauntingEnemiesMax => _enemiesHounting.Count >= GameConfig.Instance.Character.Attributes.EnemyHountingMaxCount;

    public void CallInitializeEvent(IPerkBonusProvider perkBonusProvider)
    {
        _perkBonusProvider = perkBonusProvider;
        CurrentHealth = MaxHealth;
        _isObstacleAhead = false;
        OnInit?.Invoke();
    }

    /// <summary>The level begins anew: his hunters are forgotten, and a dead character gets up.</summary>
    public void CallReInitEvent()
    {
        var wasDead = CurrentHealth == 0;
        FillHealth();
        _enemiesHounting.Release();

        if (!wasDead)
            return;

        Target?.LostAsTarget();
        Target = null;
        OnRestore?.Invoke();
    }

    /// <summary>Other perks have changed the greatest health. They don't raise the dead: that takes a restart.</summary>
    public void ResetHealth()
    {
        if (CurrentHealth > 0)
            FillHealth();
    }

    public void CallReceiveDamageEvent(int damage)
    {
        if (CurrentHealth == 0)
            return;

        CurrentHealth = Math.Clamp(CurrentHealth - damage, 0, MaxHealth);
        OnDamaged?.Invoke(CurrentHealth, MaxHealth);
        OnDamageVisualize?.Invoke(damage);

        if (CurrentHealth > 0)
            return;

        // The dead state doesn't hear the stick being let go, so he has to stand still when he wakes.
        IsMotion = false;
        OnHealthOver?.Invoke();
    }

    public void RecoverHealth(int recoveryValue)
    {
        var before = CurrentHealth;
        CurrentHealth = Math.Clamp(CurrentHealth + recoveryValue, 0, MaxHealth);
        OnHealthRecovered?.Invoke(CurrentHealth, MaxHealth);

        if (CurrentHealth > before)
            OnRecoveryVisualize?.Invoke(CurrentHealth - before);
    }

    public void AddHauntingEnemies(IEnemyDamageable enemy) => _enemiesHounting.Add(enemy);

    public void RemoveHauntingEnemies(IEnemyDamageable enemy) => _enemiesHounting.Remove(enemy);

    public void SetStateName(string name) => StateName = name;

    public void SetTerritoryAttackStatus(bool status)
    {
        IsTerritoryAttack = status;
        (status ? OnTerritoryAttackStart : OnTerritoryAttackComplete)?.Invoke();
    }

    public void CallLevelUpEvent() => OnLevelUp?.Invoke();

    public void CallBoostActivateEvent() => OnBoostActivate?.Invoke();

    public void CallBoostDeactivateEvent() => OnBoostDeactivate?.Invoke();

    public void CallBoostToolStartEvent() => OnBoostToolStart?.Invoke();

    public void CallBoostToolCompleteEvent() => OnBoostToolComplete?.Invoke();

    public void CallHiddenOverlayEnableEvent() => OnHiddenOverlayEnable?.Invoke();

    public void CallHiddenOverlayDisableEvent() => OnHiddenOverlayDisable?.Invoke();

    public void CallCharacterFocusBlockEvent() => OnCharacterFocusBlock?.Invoke();

    public void CallCharacterFocusUnblockEvent() => OnCharacterFocusUnblock?.Invoke();

    private void FillHealth()
    {
        CurrentHealth = MaxHealth;
        OnHealthReset?.Invoke();
    }
}
