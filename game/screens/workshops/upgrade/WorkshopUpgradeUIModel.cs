/*
 * Relays an offer to its views: Initialize stores the data, raises the icon and level events, then
 * opens the price, whose comparison and verdict the constructor passes on as this model's own
 * events. The level event is not replayed, so a view has to subscribe before Initialize runs.
 */
namespace Game.UI;

/// <summary>A workshop's offer: the next level and its price.</summary>
public sealed class WorkshopUpgradeUIModel : BasePanelModel
{
    public WorkshopUpgradeUIModel()
    {
        Price.OnCompared += resources => OnResourcesSet?.Invoke(resources);
        Price.OnJudged += isCovered => (isCovered ? OnUpgradableButton : OnUnupgradableButton)?.Invoke();
    }

    public event Action<int>? OnLevelSet;
    public event Action<IReadOnlyList<ResourceCapacity>>? OnResourcesSet;
    public event Action? OnUpgradableButton;
    public event Action? OnUnupgradableButton;

    public BaseUpgradeData UpgradeData { get; private set; } = null!;

    public OfferPrice Price { get; } = new();

    public void Initialize(BaseUpgradeData data, List<ResourceCapacity> resources)
    {
        // Stored before the events are raised, so that a handler already reads the new offer here.
        UpgradeData = data;
        CallIconSetEvent(data.Icon);
        OnLevelSet?.Invoke(data.Level);
        Price.Open(resources);
    }
}

public abstract class ToolUpgradeView : Initiable<WorkshopUpgradeUIModel>;
