namespace Game.Entity;

public sealed partial class CharacterModel
{
    public delegate int Tool();

    public event Action? OnMotionEnter;
    public event Action? OnOverlapLoot;
    public event Action? OnLootCatched;
    public event Action? OnLootFailed;

    /// <summary>A blow lands, and the tool should do its damage.</summary>
    public event Action? OnLootableDamaged;
    public event Action? OnCritLootableDamaged;
    public event Action? OnLootDestroyed;
    public event Action? OnActivateLoot;
    public event Action? OnDeactivateLoot;
    public event Action? OnLootHitOver;
    public event Action? OnLootFailedOver;

    /// <summary>The character stops gathering. True if he does so at once, false if he may end the blow.</summary>
    public event Action<bool>? OnLootOver;
    public event Action? OnStep;

    /// <summary>One view answers this question. Without it, or before the tool is ready, the level is 0.</summary>
    public Tool? OnToolLevel { get; set; }

    /// <summary>The lootable that the character has turned to last.</summary>
    public LootableController? Lootable { get; private set; }

    /// <summary>A cutscene or a scripted event is running: meanwhile the character starts no gathering, and nothing hurts him.</summary>
    public bool IsWatching { get; set; }

    public int GetToolLevel() => OnToolLevel?.Invoke() ?? 0;

    public void CallMotionEnterEvent() => OnMotionEnter?.Invoke();

    public void CallOverlapLootEvent() => OnOverlapLoot?.Invoke();

    public void CallLootCatchedEvent(LootableController lootable)
    {
        Lootable = lootable;
        OnLootCatched?.Invoke();
    }

    /// <summary>The lootable takes a better tool.</summary>
    public void CallLootFailedEvent(LootableController lootable)
    {
        Lootable = lootable;
        OnLootFailed?.Invoke();
    }

    public void CallLootEvent() => Hit(OnLootableDamaged);

    public void CallCritLootEvent() => Hit(OnCritLootableDamaged);

    public void CallLootFailedHitEvent()
    {
        if (Lootable.IsAlive())
            Lootable.FailHit();
    }

    public void CallActivateLootEvent() => OnActivateLoot?.Invoke();

    public void CallDeactivateLootEvent() => OnDeactivateLoot?.Invoke();

    public void CallLootHitOverEvent() => OnLootHitOver?.Invoke();

    public void CallLootFailedOverEvent() => OnLootFailedOver?.Invoke();

    public void CallLootOverEvent(bool isImmediately) => OnLootOver?.Invoke(isImmediately);

    public void CallStepEvent() => OnStep?.Invoke();

    private void Hit(Action? damage)
    {
        if (!Lootable.IsAlive() || Lootable.IsDestroyed)
            return;

        Lootable.Hit();
        damage?.Invoke();

        if (Lootable.IsDestroyed)
            OnLootDestroyed?.Invoke();
    }
}
