using Game.Events;

namespace Game.Entity;

/// <summary>Lets the icons of a paid price fly from the counters to the workshop.</summary>
public sealed class ResourcesFlyWorkshopView : GeneralWorkshopView
{
    [Authored] private readonly Transform _resourceTargetPoint = null!;

    public override void OnSubscribeEvents() => Model.OnResourcesGroupFly += OnResourcesGroupFly;

    public override void OnUnsubscribeEvents() => Model.OnResourcesGroupFly -= OnResourcesGroupFly;

    private void OnResourcesGroupFly(List<ResourceCapacity> resources)
    {
        foreach (var entry in resources)
            EventHolder<ResourceEvents.OnResourceGroupPay>.CallEvent(new(entry.Data, _resourceTargetPoint, entry.Capacity));
    }
}
