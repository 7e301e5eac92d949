/*
 * Takes up a run from its record, as the model's count is set only on payment.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>Goes on with a saved run.</summary>
public sealed class RestoredProgressCraftState(StateSwitcherCraftView stateSwitcher) : CountdownCraftState(stateSwitcher)
{
    public override void Enter()
    {
        base.Enter();

        if (!CraftSaveHandler.TryGetData(Model.CraftData.ID, out var run))
            return;

        Model.CallShowUIEvent();
        Raise<CraftEvent.OnProgressRestore>();
        ShowResultIcon();
        // The full length is worked out from the saved count, the time left from the saved
        // duration and the time of saving.
        Countdown.Restore(DurationOf(run.ResourcesToSwap), CountdownClock.SecondsLeft(run.LeftDuration, run.SavedLastTime));
    }
}
