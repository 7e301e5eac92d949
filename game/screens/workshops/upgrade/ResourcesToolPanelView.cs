namespace Game.UI;

/// <summary>Any workshop's offer: lists the price, each entry coloured by whether the wallet covers it.</summary>
public sealed class ResourcesToolPanelView : ToolUpgradeView
{
    [Authored, FillsItself] private readonly List<ResourceRequestCounter> _counters = [];

    public override void OnSubscribeEvents() => Model.OnResourcesSet += OnResourcesSet;

    public override void OnUnsubscribeEvents() => Model.OnResourcesSet -= OnResourcesSet;

    private void OnResourcesSet(IReadOnlyList<ResourceCapacity> resources) => ResourceRequestCounter.ShowPrice(_counters, resources);
}
