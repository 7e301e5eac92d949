namespace Game.NPCs;

/// <summary>A companion: his level, his health, and the enemies that hunt him.</summary>
public abstract partial class NPCModel(NPCData npcData) : InteractionNPCModel(npcData)
{
    private const int _maxEnemyAttackCount = 1;

    private Hunters _enemiesHounting = new();

    /// <summary>Health and full health.</summary>
    public event Action<int, int>? OnDamaged;

    /// <summary>Proposes a hit: the health that would be left, and the damage. Only states in which he fights accept it.</summary>
    public event Action<int, int>? OnPushDamage;

    public event Action<int>? OnDamageVisualize;

    /// <summary>Proposes healing after a wave. Only states in which he fights accept it.</summary>
    public event Action? OnTryStartHealing;

    public event Action? OnStartHealing;

    /// <summary>Health and full health.</summary>
    public event Action<int, int>? OnHealing;

    public event Action? OnStopHealing;

    public event Action? OnRecoverStart;

    public event Action? OnRecoverComplete;

    public event Action? OnUpgradeStart;

    public event Action? OnUpgradeComplete;

    public event Action? OnIdleGameMode;

    public event Action? OnWaveGameMode;

    /// <summary>The numbers of his present level.</summary>
    public NPCUpgradeData UpgradeData { get; private set; } = npcData.GetUpgradeData(1);

    public NPCPreset Preset { get; private set; } = null!;

    /// <summary>No wave is running.</summary>
    public bool IsIdleGameMode { get; private set; } = true;

    public int CurrentHealth { get; private set; }

    public bool IsHauntingEnemiesMax => _enemiesHounting.Count >= _maxEnemyAttackCount;

    public void Initialize(NPCPreset preset, int level)
    {
        Preset = preset;
        _enemiesHounting = new Hunters();
        CallUpgradeEvent(NPCData.GetUpgradeData(level));
    }

    public void AddHauntingEnemies(IEnemyDamageable enemy) => _enemiesHounting.Add(enemy);

    public void RemoveHauntingEnemies(IEnemyDamageable enemy) => _enemiesHounting.Remove(enemy);

    public void CallDamageEvent(int damage)
    {
        if (CurrentHealth != 0)
            OnPushDamage?.Invoke(Math.Max(0, CurrentHealth - damage), damage);
    }

    public void CallReceiveDamageEvent(int newHealth, int damage)
    {
        CurrentHealth = newHealth;
        OnDamaged?.Invoke(newHealth, UpgradeData.Health);
        OnDamageVisualize?.Invoke(damage);

        if (CurrentHealth == 0)
            CallStateSwitchEvent(NPCState.Recovery);
    }

    public void IdleMode()
    {
        IsIdleGameMode = true;
        OnTryStartHealing?.Invoke();
        OnIdleGameMode?.Invoke();
    }

    public void WaveMode()
    {
        IsIdleGameMode = false;
        OnStopHealing?.Invoke();
        OnWaveGameMode?.Invoke();
    }

    public void CallStartHealingEvent() => OnStartHealing?.Invoke();

    public void CallHealingEvent()
    {
        CurrentHealth = Math.Clamp(CurrentHealth + UpgradeData.HealingValue, 0, UpgradeData.Health);
        OnHealing?.Invoke(CurrentHealth, UpgradeData.Health);
    }

    public void CallRecoveryStateEvent()
    {
        _enemiesHounting.Release();
        OnRecoverStart?.Invoke();
    }

    public void CallRecoverCompleteEvent()
    {
        CurrentHealth = UpgradeData.Health;
        OnRecoverComplete?.Invoke();
    }

    public void CallUpgradeStartEvent()
    {
        _enemiesHounting.Release();
        OnUpgradeStart?.Invoke();
    }

    /// <summary>Takes the numbers and the full health of a level, and raises nothing.</summary>
    public void CallUpgradeEvent(NPCUpgradeData upgradeData) => (UpgradeData, CurrentHealth) = (upgradeData, upgradeData.Health);

    public void CallUpgradeCompleteEvent() => OnUpgradeComplete?.Invoke();
}
