namespace Game.UI;

/// <summary>Lists the price, each entry coloured by whether the wallet covers it.</summary>
public sealed class ResourcesToolPanelView : ToolUpgradeView
{
    [Authored, FillsItself] private readonly List<ResourceRequestCounter> _counters = [];

    public override void OnSubscribeEvents() => Model.OnResourcesSet += OnResourcesSet;

    public override void OnUnsubscribeEvents() => Model.OnResourcesSet -= OnResourcesSet;

    private void OnResourcesSet(List<ResourceCapacity> resources)
    {
        var colors = GameConfig.Instance.Workshop;

        foreach (var counter in _counters)
            counter.Deactivate();

        foreach (var (counter, entry) in _counters.Zip(resources))
        {
            counter.Activate();
            counter.SetIcon(entry.Data.Icon);
            counter.SetCount(entry.Capacity);
            counter.SetColor(ResourcesSaveHandler.IsResourceEnough(entry) ? colors.ResourceEnough : colors.ResourceNotEnough);
        }
    }
}
