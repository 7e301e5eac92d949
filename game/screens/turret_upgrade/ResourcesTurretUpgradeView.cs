namespace Game.UI;

/// <summary>Shows the price, each amount coloured by whether the wallet holds it.</summary>
public sealed class ResourcesTurretUpgradeView : TurretUpgradeView
{
    [Authored, FillsItself] private readonly List<ResourceRequestCounter> _counters = [];

    public override void OnSubscribeEvents() => Model.OnResourcesSet += Show;

    public override void OnUnsubscribeEvents() => Model.OnResourcesSet -= Show;

    private void Show(IReadOnlyList<ResourceCapacity> resources)
    {
        var colors = GameConfig.Instance.Workshop;
        _counters.ForEach(counter => counter.Deactivate());

        foreach (var (counter, price) in _counters.Zip(resources))
        {
            counter.Activate();
            counter.SetIcon(price.Data.Icon);
            counter.SetCount(price.Capacity);
            counter.SetColor(ResourcesSaveHandler.IsResourceEnough(price) ? colors.ResourceEnough : colors.ResourceNotEnough);
        }
    }
}
