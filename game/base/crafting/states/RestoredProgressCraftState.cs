using Game.Events;

namespace Game.Entity;

/// <summary>Goes on with a saved run, less the time away. That may complete it within <see cref="Enter"/>.</summary>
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
        Countdown.Restore(DurationOf(run.ResourcesToSwap), run.LeftDuration);
    }
}
