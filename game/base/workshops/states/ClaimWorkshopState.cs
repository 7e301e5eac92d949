using Game.Events;

namespace Game.Entity;

/// <summary>The upgrade has finished with the character in the zone, and he may claim it.</summary>
public sealed class ClaimWorkshopState<TKind>(BaseStateSwitcherWorkshopView<TKind> stateSwitcher)
    : BaseWorkshopState<TKind>(stateSwitcher) where TKind : IUpgrades
{
    public override void Enter()
    {
        base.Enter();
        Raise<WorkshopEvents<TKind>.OnClaim>();
        Raise<WorkshopEvents<TKind>.OnClaimEnter>();
    }

    protected override Listeners Hear(Listeners listeners) =>
        listeners.On<WorkshopEvents<TKind>.OnClaimUpgrade>(_ => SetState(WorkshopType.Result));

    protected override void OnTriggerExit() => SetState(WorkshopType.BlendComplete);
}
