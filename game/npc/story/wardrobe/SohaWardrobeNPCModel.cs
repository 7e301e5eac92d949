namespace Game.NPCs;

public sealed class SohaWardrobeNPCModel(NPCData npcData) : InteractionNPCModel(npcData)
{
    public event Action? OnIdleStay;

    /// <summary>The player has pressed the button.</summary>
    public event Action? OnWardrobeExit;

    /// <summary>The clip in which the pilot comes out has ended.</summary>
    public event Action? OnWardrobeExitComplete;

    /// <summary>The pilot is inside, and the wardrobe begins to shake.</summary>
    public event Action? OnWardobeTweenStart;

    public event Action? OnWardrobeTweenComplete;

    public SohaWardrobeManager Manager { get; set; } = null!;

    public void CallIdleStayEvent() => OnIdleStay?.Invoke();

    public void CallWardrobeExitEvent() => OnWardrobeExit?.Invoke();

    public void CallWardrobeExitCompleteEvent() => OnWardrobeExitComplete?.Invoke();

    public void CallWardrobeTweenStartEvent() => OnWardobeTweenStart?.Invoke();

    public void CallWardrobeTweenCompleteEvent() => OnWardrobeTweenComplete?.Invoke();
}
