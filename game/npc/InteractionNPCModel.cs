namespace Game.NPCs;

/// <summary>A person who notices the player and enemies, and holds a dialogue.</summary>
public abstract class InteractionNPCModel(NPCData npcData) : BaseNPCModel(npcData)
{
    /// <summary>Asks the triggers to report again what is already inside.</summary>
    public event Action? OnInteractionsReload;

    public event Action? OnEnemyEnter;

    public event Action? OnCharacterEnter;

    public event Action? OnCharacterExit;

    public event Action? OnDialogueMode;

    public bool IsCharacterNear { get; private set; }

    public void CallInteractionsReloadEvent() => OnInteractionsReload?.Invoke();

    public void CallEnemyEnterEvent() => OnEnemyEnter?.Invoke();

    public void CallCharacterEnterEvent()
    {
        IsCharacterNear = true;
        OnCharacterEnter?.Invoke();
    }

    public void CallCharacterExitEvent()
    {
        IsCharacterNear = false;
        OnCharacterExit?.Invoke();
    }

    public void CallDialogueModeEvent() => OnDialogueMode?.Invoke();
}
