/*
 * Hides the requests and raises OnDeactivation, as Await does, but doesn't react to the zone. Only
 * unblocking leads out, back to Await.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>The workshop is blocked and shows nothing.</summary>
public sealed class NoneWorkshopState<TKind>(BaseStateSwitcherWorkshopView<TKind> stateSwitcher)
    : BaseWorkshopState<TKind>(stateSwitcher) where TKind : IUpgrades
{
    public override void Enter()
    {
        base.Enter();
        Model.CallHideRequestsEvent();
        Raise<WorkshopEvents<TKind>.OnDeactivation>();
    }

    protected override void OnUnblock() => SetState(WorkshopType.Await);
}
