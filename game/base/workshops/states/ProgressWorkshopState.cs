/*
 * Starts the countdown for the next level, whose completion in the base class leads to the claim.
 * Without a next level, nothing starts.
 */
namespace Game.Entity;

/// <summary>Makes the level that was just paid for.</summary>
public sealed class ProgressWorkshopState<TKind>(BaseStateSwitcherWorkshopView<TKind> stateSwitcher)
    : CountdownWorkshopState<TKind>(stateSwitcher) where TKind : IUpgrades
{
    public override void Enter()
    {
        base.Enter();

        if (Duration is not { } duration)
            return;

        // Whole seconds only: 90.7 is stored as 90.
        TKind.LeftDuration = (int)duration.TotalSeconds;
        Countdown.Start(duration);
    }
}
