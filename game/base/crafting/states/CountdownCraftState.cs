/*
 * Joins a run's countdown to its saved record and to the state machine. Derived states start or
 * restore the countdown in Enter, and Exit stops it.
 */
namespace Game.Entity;

/// <summary>Waits for the countdown of a run, and then offers the claim.</summary>
public abstract class CountdownCraftState : BaseCraftState
{
    protected CountdownCraftState(StateSwitcherCraftView stateSwitcher) : base(stateSwitcher) =>
        Countdown = new(Model, seconds => CraftSaveHandler.SetCraftTargetDuration(Model.CraftData.ID, seconds), Complete);

    private protected StationCountdown<CraftData> Countdown { get; }

    public override void Exit()
    {
        base.Exit();
        Countdown.Stop();
    }

    private void Complete()
    {
        CraftSaveHandler.SetCraftProgressType(Model.CraftData.ID, CraftProgressType.Claim);
        // With the character in the zone the claim is offered at once; otherwise BlendComplete
        // waits for his return.
        SetState(Model.IsAttended ? CraftType.Claim : CraftType.BlendComplete);
    }
}
