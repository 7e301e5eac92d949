/*
 * Shows the offer on entering and waits for OnProgress, which runs Pay. Leaving the zone returns
 * to Await and a block leads to None, both without payment.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>Offers the next level to the character in the zone, and takes its price when he applies.</summary>
public sealed class UpgradeWorkshopState<TKind>(BaseStateSwitcherWorkshopView<TKind> stateSwitcher)
    : BaseWorkshopState<TKind>(stateSwitcher) where TKind : IUpgrades
{
    public override void Enter()
    {
        base.Enter();
        Raise<WorkshopEvents<TKind>.OnActivation>();
        Raise<WorkshopEvents<TKind>.OnUpgrade>();
        // Gives the panel its place now, since the regular reports start only with the next call.
        PlacePanel();
        Model.CallShowRequestsEvent();
        Raise<WorkshopEvents<TKind>.OnUpgradeEnter>();
    }

    protected override Listeners Hear(Listeners listeners) => listeners.On<WorkshopEvents<TKind>.OnProgress>(_ => Pay());

    protected override void OnTriggerExit() => SetState(WorkshopType.Await);

    protected override void OnBlock() => SetState(WorkshopType.None);

    private void Pay()
    {
        // At the top level nothing is taken and the state stays.
        if (TKind.Next is not { } next)
            return;

        // Worked out once, so the amount removed and the icons that fly come from the same list.
        var price = TKind.Price(next, Perks);
        ResourcesSaveHandler.RemoveResource(price);
        Model.CallResourcesGroupFlyEvent(price);
        SetState(WorkshopType.Progress);
        TKind.Progression = UpgradeProgressType.Upgrade;
    }
}
