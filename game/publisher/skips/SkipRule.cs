namespace Game;

/// <summary>The rule behind every skip button: what it costs to cut a wait short, and what that brings.</summary>
public static class SkipRule
{
    /// <summary>So little time is left that a skip costs nothing.</summary>
    public static bool IsFree(int secondsLeft) => secondsLeft <= Vantrel.remoteConfig.MaxFreeSkipSeconds;

    /// <summary>Finishes the timer of a player who has bought the adverts off; lets all others skip for free, or for an advert.</summary>
    /// <param name="free">What a free skip does; nothing if there is none.</param>
    /// <param name="shorten">Takes off the time that an advert is worth.</param>
    public static void Press(Timer timer, string placement, Action? free, Action shorten)
    {
        if (PurchasesSaveHandler.IsNoRewardAds())
            timer.ImmediatelyComplete();
        else if (free is not null && IsFree(timer.TimeLeft))
            free();
        else
            HobrineHandler.ShowReward(placement, isEarned => { if (isEarned) shorten(); });
    }
}
