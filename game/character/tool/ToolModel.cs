/*
 * Holds the current tool data and turns calls from the controller and the trigger view into events
 * for the views. It also decides which contacts count, by tool level and by a set of object ids
 * that lasts until ResetLootables.
 */
namespace Game.Entity.Tool;

public sealed class ToolModel : BaseModel
{
    private readonly HashSet<int> _catchedLootables = [];

    public event Action? OnActivate;
    public event Action? OnDeactivate;
    public event Action? OnPutToHand;
    public event Action? OnPutToBack;
    public event Action? OnSpawnHand;
    public event Action? OnSpawnBack;
    public event Action<Model?>? OnUpdateMesh;
    public event Action? OnHighlight;
    public event Action? OnBoostedStart;
    public event Action? OnBoostedComplete;
    public event Action<LootableController>? OnCatched;

    /// <summary>Nothing until the end of the first frame.</summary>
    public ToolData? Data { get; private set; }

    public void Initialize(ToolData data)
    {
        // Stored before the event, so that a handler reading Data sees the new tool.
        Data = data;
        OnUpdateMesh?.Invoke(data.ModelMesh);
    }

    public void CallUpgradeEvent(ToolData data)
    {
        Initialize(data);
        OnSpawnBack?.Invoke();
        OnHighlight?.Invoke();
    }

    /// <summary>The tool has touched something. Each thing counts once a swing, and only if the tool can break it.</summary>
    public void CallCatchedEvent(LootableController lootable)
    {
        // Add comes last, so a refused contact leaves no id behind. A level 2 tool ignores a level
        // 3 lootable; a level 2 one passes once, and Add then returns false until the reset.
        if (Data is not null && Data.Level >= lootable.Level && _catchedLootables.Add(lootable.Object.Id))
            OnCatched?.Invoke(lootable);
    }

    public void ResetLootables() => _catchedLootables.Clear();

    public void CallActivateEvent() => OnActivate?.Invoke();

    public void CallDeactivateEvent() => OnDeactivate?.Invoke();

    public void CallPutToHandEvent()
    {
        // The positioner sets parent and scale on the first event, and the growing tween takes
        // over that scale on the second.
        OnPutToHand?.Invoke();
        OnSpawnHand?.Invoke();
    }

    public void CallPutToBackEvent()
    {
        OnPutToBack?.Invoke();
        OnSpawnBack?.Invoke();
    }

    public void CallBoostedStartEvent() => OnBoostedStart?.Invoke();

    public void CallBoostedCompleteEvent() => OnBoostedComplete?.Invoke();
}
