namespace Game;

/// <summary>Keeps one advert of a full-screen format loaded, retrying with a growing delay, and reports its steps.</summary>
/// <param name="owner">Runs the routines.</param>
internal abstract class FullScreenAds(AdFormat format, Component owner, IAdMediation mediation, AdScreening screening, AddOnBids bids) : IAdListener
{
    private const float RetryStepSeconds = 5;
    private const float timeBetweenFetch = 35;

    private bool _isSetUp;
    private bool _isFetched;
    private int _fetchCount;
    private float _fetchDelay;
    private Routine? _fetchLoop;
    private Action? _onEnd;

    protected bool IsFetching { get; private set; }

    /// <summary>The placement that the last advert was shown for.</summary>
    protected string Placement { get; private set; } = "";

    private bool IsShowing => _onEnd is not null;

    private string AdUnit => format.AdUnit;

    /// <summary>Starts loading. A second call does nothing.</summary>
    public void SetUp()
    {
        if (_isSetUp)
            return;

        _isSetUp = true;
        mediation.SetListener(format, this);
        screening.Blocked += OnBlocked;
        bids.Attach(format, then: Reload);
    }

    public void OnLoaded(AdInfo ad)
    {
        (IsFetching, _isFetched, _fetchCount) = (false, true, 0);
        AdReports.Send("loaded", ad, "", AdContexts.Loaded(ad));
        AdReports.SendWaterfallInfo(format, "loaded", ad.Waterfall);
    }

    public void OnLoadFailed(AdError error)
    {
        (IsFetching, _isFetched) = (false, false);
        AdReports.Send(format, "not_loaded", "", format == AdFormat.Rewarded ? AdContexts.RewardedError(error) : AdContexts.Error(error), batchMode: false);
        AdReports.SendWaterfallInfo(format, "not_loaded", error.Waterfall);
        Placement = "";
    }

    public virtual void OnDisplayed(AdInfo ad) { }

    public virtual void OnReceivedReward(AdInfo ad) { }

    public void OnDisplayFailed()
    {
        End();
        Reload();
    }

    public virtual void OnHidden(AdInfo ad)
    {
        End();
        AdReports.Send("closed", ad, "", AdContexts.Ad(ad, Placement));
        Reload();
    }

    public void OnRevenuePaid(AdInfo ad)
    {
        AdReports.Send("paid", ad, Placement, AdContexts.Ad(ad, Placement));
        AdReports.SendRevenue(ad);
    }

    public void OnClicked(AdInfo ad) => AdReports.Send("clicked", ad, "", AdContexts.Ad(ad, Placement));

    /// <summary>A placement is on unless the publisher lists it with another status.</summary>
    protected static bool IsSwitchedOn(string placement)
    {
        foreach (var entry in VantrelRemoteConfig.adsPlacmentSettings ?? [])
        {
            if (entry?.placement == placement && entry.status != nameof(remotePlacmentStatus.on))
                return false;
        }

        return true;
    }

    /// <summary>An advert that the screening has blocked is not ready, and another one is loaded in its place.</summary>
    protected bool IsReady()
    {
        if (IsShowing || !mediation.IsReady(format, AdUnit))
            return false;

        if (!screening.IsBlocked(format))
            return true;

        Reload();
        return false;
    }

    /// <param name="onEnd">Called once, when the advert has closed or has failed to appear.</param>
    protected void Present(string placement, Action onEnd)
    {
        (Placement, _onEnd, _isFetched) = (placement, onEnd, false);
        AdReports.Send(format, "start", placement, placement, batchMode: false);
        mediation.Show(format, AdUnit, placement);
    }

    /// <summary>Whatever the caller's callback throws, the next advert has to be loaded.</summary>
    private void End()
    {
        var onEnd = _onEnd;
        _onEnd = null;
        owner.World.Log.Guard(onEnd, static onEnd => onEnd?.Invoke());
    }

    private void OnBlocked(AdFormat blocked)
    {
        if (blocked == format)
            Reload();
    }

    private void Reload()
    {
        (IsFetching, _isFetched) = (false, false);
        owner.Stop(_fetchLoop);

        if (AdUnit != "")
            _fetchLoop = owner.Run(FetchLoop());
    }

    /// <summary>Waits 0, 5, 10 … seconds between attempts. A delay that has reached its limit stays there for the run.</summary>
    private IEnumerator<Wait> FetchLoop()
    {
        while (!_isFetched)
        {
            if (_fetchDelay < timeBetweenFetch)
                _fetchDelay = RetryStepSeconds * _fetchCount;

            yield return Wait.RealSeconds(_fetchDelay);

            if (_isFetched || IsFetching || IsShowing)
                continue;

            IsFetching = true;
            _fetchCount++;
            AdReports.Send(format, "fetch");
            mediation.Load(format, AdUnit);
        }
    }
}
