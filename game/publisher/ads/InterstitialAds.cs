/*
 * Decides when an interstitial may appear and leaves loading, retries and the closing callback to
 * FullScreenAds. TryShow checks placement and timing first, then readiness, and only then counts
 * and presents the advert.
 */
namespace Game;

/// <summary>Full-screen adverts between play, which the player has not asked for.</summary>
internal sealed class InterstitialAds(Component owner, IAdMediation mediation, AdScreening screening, AddOnBids bids, InterstitialTiming timing)
    : FullScreenAds(AdFormat.Interstitial, owner, mediation, screening, bids)
{
    public bool IsAvailable(string placement) => ShouldShowinterstitial(placement) && IsReady();

    /// <summary>Says whether one was started. Only then the callback comes, at its end.</summary>
    public bool TryShow(string placement, Action? onClose)
    {
        if (!ShouldShowinterstitial(placement))
            return false;

        if (!IsReady())
        {
            // Sent only if the placement is on, the timing is due and no load is running; the
            // earlier refusals stay silent.
            AdReports.Send(AdFormat.Interstitial, "nofill", placement, placement);
            return false;
        }

        timing.CountInterstitial();
        Present(placement, () => onClose?.Invoke());
        return true;
    }

    public override void OnDisplayed(AdInfo ad)
    {
        timing.NoteInterstitial();
        AdReports.Send("shown", ad, Placement, Placement);
    }

    public override void OnHidden(AdInfo ad)
    {
        base.OnHidden(ad);
        // Noted again after the base class has run onClose and begun the next load.
        timing.NoteInterstitial();
    }

    private bool ShouldShowinterstitial(string placement) => !IsFetching && IsSwitchedOn(placement) && timing.IsDue;
}
