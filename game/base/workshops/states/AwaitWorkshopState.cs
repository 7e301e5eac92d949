/*
 * Stops the anchor reports and raises OnDeactivation, on which the controller also refreshes the
 * workshop's mark. Entering the zone leads to Upgrade, and a block leads to None.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>The workshop is idle, with the character outside its zone.</summary>
public sealed class AwaitWorkshopState<TKind>(BaseStateSwitcherWorkshopView<TKind> stateSwitcher)
    : BaseWorkshopState<TKind>(stateSwitcher) where TKind : IUpgrades
{
    public override void Enter()
    {
        base.Enter();
        Model.CallHideRequestsEvent();
        Raise<WorkshopEvents<TKind>.OnDeactivation>();
    }

    protected override void OnTriggerEnter() => SetState(WorkshopType.Upgrade);

    protected override void OnBlock() => SetState(WorkshopType.None);
}
