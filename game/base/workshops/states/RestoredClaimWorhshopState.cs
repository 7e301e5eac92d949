using Game.Events;

namespace Game.Entity;

/// <summary>An upgrade that was saved as finished waits for the character.</summary>
public sealed class RestoredClaimWorhshopState<TKind>(BaseStateSwitcherWorkshopView<TKind> stateSwitcher)
    : BaseWorkshopState<TKind>(stateSwitcher) where TKind : IUpgrades
{
    public override void Enter()
    {
        base.Enter();
        Raise<WorkshopEvents<TKind>.OnActivation>();
        Model.CallShowUIEvent();
        Raise<WorkshopEvents<TKind>.OnClaimRestore>();
        PlacePanel();

        // The character may stand in the zone already.
        OnTriggerEnter();
    }

    protected override void OnTriggerEnter()
    {
        if (Model.IsAttended)
            SetState(WorkshopType.BlendProgress);
    }
}
