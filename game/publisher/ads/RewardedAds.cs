/*
 * Shows a rewarded advert and tells the caller whether the reward was earned, through a flag that
 * the reward event sets. Showing and closing both move the rewarded mark in the shared timing, so
 * the wait for an interstitial counts from the close.
 */
namespace Game;

/// <summary>Full-screen adverts that the player watches for a reward.</summary>
internal sealed class RewardedAds(Component owner, IAdMediation mediation, AdScreening screening, AddOnBids bids, InterstitialTiming timing)
    : FullScreenAds(AdFormat.Rewarded, owner, mediation, screening, bids)
{
    private bool _rewarded;

    public bool IsAvailable(string placement) => IsSwitchedOn(placement) && !IsFetching && IsReady();

    public void Show(string placement, Action<bool> callback)
    {
        _rewarded = false;
        timing.NoteRewarded();
        // The lambda reads the field when it runs, not now, so a reward reported in the meantime
        // counts.
        Present(placement, () => callback(_rewarded));
    }

    public override void OnReceivedReward(AdInfo ad)
    {
        _rewarded = true;
        AdReports.Send("shown", ad, Placement, Placement);
    }

    public override void OnHidden(AdInfo ad)
    {
        base.OnHidden(ad);
        timing.NoteRewardedClosed();
    }
}
