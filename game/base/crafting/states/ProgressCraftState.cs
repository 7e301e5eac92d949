namespace Game.Entity;

/// <summary>Makes the pieces that were just paid for.</summary>
public sealed class ProgressCraftState(StateSwitcherCraftView stateSwitcher) : CountdownCraftState(stateSwitcher)
{
    public override void Enter()
    {
        base.Enter();
        Countdown.Start(DurationOf(Model.ResourceToSwap));
        ShowResultIcon();
    }
}
