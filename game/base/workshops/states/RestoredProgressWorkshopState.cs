/*
 * Shows the workshop's panels again and resumes the countdown from the saved LeftDuration. The
 * full duration is worked out anew with the present perks, and without a next level no countdown
 * runs.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>Goes on with a saved upgrade.</summary>
public sealed class RestoredProgressWorkshopState<TKind>(BaseStateSwitcherWorkshopView<TKind> stateSwitcher)
    : CountdownWorkshopState<TKind>(stateSwitcher) where TKind : IUpgrades
{
    public override void Enter()
    {
        base.Enter();
        Raise<WorkshopEvents<TKind>.OnActivation>();
        Model.CallShowUIEvent();
        Raise<WorkshopEvents<TKind>.OnProgressRestore>();
        PlacePanel();

        if (Duration is { } duration)
            Countdown.Restore(duration, TKind.LeftDuration);
    }
}
