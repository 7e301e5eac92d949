namespace Game.Entity;

/// <summary>The health of a lootable, and the events by which its views show each blow.</summary>
public sealed class LootableModel : BaseModel
{
    private int _hitSoundIndex;

    /// <summary>The lootable has no saved health, and starts with its authored one.</summary>
    public event Action? OnHealthInit;

    /// <summary>The health left in per cent, and whether it only comes back from a saved game.</summary>
    public event Action<float, bool>? OnHealthUpdate;

    public event Action<int>? OnStageChanged;

    /// <summary>The health before the blow.</summary>
    public event Action<int>? OnDamaged;

    public event Action<int>? OnDamageVisualize;
    public event Action<int>? OnCritDamageVisualize;
    public event Action? OnHealthOver;
    public event Action? OnHit;

    /// <summary>The tool is too weak.</summary>
    public event Action? OnFailHit;

    /// <summary>The camera shows it to the player, who asked where to find what is in it.</summary>
    public event Action? OnObserve;

    /// <summary>The save says that the lootable is broken already.</summary>
    public event Action? OnImmediatelyDestroy;

    /// <summary>Full health, and what is left of it.</summary>
    public event Action<int, int>? OnHealthRestore;

    public event Action<float>? OnMeshRestore;

    [Authored]
    public LootableData Data { get; private set; } = null!;

    /// <summary>Saved games know the object by it.</summary>
    [Authored]
    public uint ID { get; set; }

    /// <summary>The lootable starts with <see cref="PresetHealthPercentage"/> of its health.</summary>
    [Authored]
    public bool IsPreset { get; set; }

    [Authored]
    public int PresetHealthPercentage { get; set; } = 100;

    public int CurrentHealth { get; private set; }

    public int InitialHealth => IsPreset ? Data.Health * PresetHealthPercentage / 100 : Data.Health;

    private int Stage => Data.DestructionSequence.TryGetDestructionLevel((int)Percentage, out var look) ? look.Index : 0;

    private float Percentage => CalculatorHandler.GetPercentage(CurrentHealth, Data.Health);

    /// <summary>Some of the resource is still to fall out.</summary>
    public bool Holds(ResourceData resource) =>
        Data.Resources.Exists(entry => entry.ResourceCapacity.Data == resource && entry.StageNumber >= Stage);

    /// <summary>Starts with <see cref="InitialHealth"/>.</summary>
    public void CallInitEvent()
    {
        CurrentHealth = InitialHealth;
        OnHealthInit?.Invoke();
        OnMeshRestore?.Invoke(Percentage);
    }

    /// <summary>Goes on with the health of a saved game.</summary>
    public void CallInitEvent(int health)
    {
        CurrentHealth = health;

        if (health <= 0)
        {
            OnImmediatelyDestroy?.Invoke();
            return;
        }

        OnHealthRestore?.Invoke(Data.Health, health);
        OnMeshRestore?.Invoke(Percentage);
    }

    public void CallReceiveDamageEvent(int damage)
    {
        DamagaReceive(damage);
        OnDamageVisualize?.Invoke(damage);
    }

    public void CallReceiveCritDamageEvent(int damage)
    {
        DamagaReceive(damage);
        OnCritDamageVisualize?.Invoke(damage);
    }

    public void CallStageChangedEvent(int stage) => OnStageChanged?.Invoke(stage);

    public void CallFailHitEvent() => OnFailHit?.Invoke();

    public void CallObserveEvent() => OnObserve?.Invoke();

    /// <summary>The next hit sound of the list; after the last one, the first.</summary>
    public AudioClip? GetHitAudio()
    {
        _hitSoundIndex = Data.TryGetNextSound(_hitSoundIndex, out var clip) ? _hitSoundIndex + 1 : 1;
        return clip;
    }

    /// <summary>Whoever counts what falls saves, too. If the game is killed meanwhile, it has kept all that the blow changed, or nothing.</summary>
    private void DamagaReceive(int damage) => SaveHandlers.InOneWrite(() =>
    {
        var previous = CurrentHealth;
        CurrentHealth = Math.Max(0, previous - damage);

        OnHealthUpdate?.Invoke(Percentage, false);
        OnDamaged?.Invoke(previous);
        OnHit?.Invoke();

        if (CurrentHealth == 0)
            OnHealthOver?.Invoke();

        LootablesSaveHandler.Save(new LootablesSaveData(ID, CurrentHealth));
    });
}
