namespace Game.UI;

/// <summary>A workshop's offer: the next level and its price.</summary>
public sealed class WorkshopUpgradeUIModel : BasePanelModel
{
    public event Action<int>? OnLevelSet;
    public event Action<List<ResourceCapacity>>? OnResourcesSet;
    public event Action? OnUpgradableButton;
    public event Action? OnUnupgradableButton;

    public BaseUpgradeData UpgradeData { get; private set; } = null!;

    /// <summary>Shows a level, and judges by the wallet of this moment whether its price can be paid.</summary>
    public void Initialize(BaseUpgradeData data, List<ResourceCapacity> resources)
    {
        UpgradeData = data;
        CallIconSetEvent(data.Icon);
        OnLevelSet?.Invoke(data.Level);
        OnResourcesSet?.Invoke(resources);
        (ResourcesSaveHandler.IsResourcesEnough(resources) ? OnUpgradableButton : OnUnupgradableButton)?.Invoke();
    }
}

public abstract class ToolUpgradeView : Initiable<WorkshopUpgradeUIModel>;
