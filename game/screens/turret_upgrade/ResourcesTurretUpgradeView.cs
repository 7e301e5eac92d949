namespace Game.UI;

/// <summary>Shows the price, each amount coloured by whether the wallet holds it.</summary>
public sealed class ResourcesTurretUpgradeView : TurretUpgradeView
{
    [Authored, FillsItself] private readonly List<ResourceRequestCounter> _counters = [];

    public override void OnSubscribeEvents() => Model.OnResourcesSet += Show;

    public override void OnUnsubscribeEvents() => Model.OnResourcesSet -= Show;

    private void Show(IReadOnlyList<ResourceCapacity> resources) => ResourceRequestCounter.ShowPrice(_counters, resources);
}
