using Game.Events;

namespace Game.Entity;

/// <summary>The character has come back to a finished upgrade and may claim it.</summary>
public sealed class BlendProgressState<TKind>(BaseStateSwitcherWorkshopView<TKind> stateSwitcher)
    : BaseWorkshopState<TKind>(stateSwitcher) where TKind : IUpgrades
{
    public override void Enter()
    {
        base.Enter();
        Raise<WorkshopEvents<TKind>.OnBlendProgress>();
    }

    protected override Listeners Hear(Listeners listeners) =>
        listeners.On<WorkshopEvents<TKind>.OnClaimUpgrade>(_ => SetState(WorkshopType.Result));

    protected override void OnTriggerExit() => SetState(WorkshopType.BlendComplete);
}
