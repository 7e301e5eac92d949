namespace Game.Entity;

/// <summary>Waits for the countdown of the next level, and then offers the claim.</summary>
public abstract class CountdownWorkshopState<TKind> : BaseWorkshopState<TKind> where TKind : IUpgrades
{
    protected CountdownWorkshopState(BaseStateSwitcherWorkshopView<TKind> stateSwitcher) : base(stateSwitcher) =>
        Countdown = new(Model, static seconds => TKind.LeftDuration = seconds, Complete);

    /// <summary>Of the next level, with the perks of this moment; none at the top level.</summary>
    protected TimeSpan? Duration => TKind.Next is { } next ? TKind.Duration(next, Perks) : null;

    private protected StationCountdown<TKind> Countdown { get; }

    public override void Exit()
    {
        base.Exit();
        Countdown.Stop();
    }

    private void Complete()
    {
        TKind.Progression = UpgradeProgressType.Claim;
        SetState(Model.IsAttended ? WorkshopType.Claim : WorkshopType.BlendComplete);
    }
}
