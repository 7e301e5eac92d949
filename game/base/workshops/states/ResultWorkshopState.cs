using Game.Events;

namespace Game.Entity;

/// <summary>Waits while the result screen shows the claimed level; in a wave there is none. The tool or the gun has raised the saved level already.</summary>
public sealed class ResultWorkshopState<TKind>(BaseStateSwitcherWorkshopView<TKind> stateSwitcher)
    : BaseWorkshopState<TKind>(stateSwitcher) where TKind : IUpgrades
{
    public override void Enter()
    {
        base.Enter();
        TKind.Progression = UpgradeProgressType.Await;

        if (IsUnderAttack)
            GoOn();
        else
            Raise<WorkshopEvents<TKind>.OnResultShow>();
    }

    protected override Listeners Hear(Listeners listeners) => listeners.On<WorkshopEvents<TKind>.OnResultComplete>(_ => GoOn());

    private void GoOn() => SetState(Model.IsCharacterInTrigger ? WorkshopType.Upgrade : WorkshopType.Await);
}
