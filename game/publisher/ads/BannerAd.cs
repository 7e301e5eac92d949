/*
 * SetUp registers the listener and asks for a bid, and Create makes the banner once AddOnBids
 * calls back, which may happen within SetUp. Show and Hide then switch its visibility, with
 * _isShowing keeping repeated calls from reaching the mediation. The remaining methods answer the
 * mediation's events with reports.
 */
namespace Game;

/// <summary>The banner at the bottom of the screen. If it is asked for before it exists, it shows as soon as it does.</summary>
internal sealed class BannerAd(IAdMediation mediation, AddOnBids bids) : IAdListener
{
    private const AdFormat Format = AdFormat.Banner;

    private bool _isSetUp;
    private bool _isCreated;
    private bool _isShowing;
    private bool _showBannerWhenReady;

    /// <summary>A second call does nothing.</summary>
    public void SetUp()
    {
        // An empty ad unit leaves _isSetUp false, so a later call can still succeed once the
        // configuration names one.
        if (_isSetUp || Format.AdUnit == "")
            return;

        _isSetUp = true;
        mediation.SetListener(Format, this);
        bids.Attach(Format, then: Create);
        AdReports.Send(Format, "init");
    }

    public void Show()
    {
        // The wish is kept only while there is no banner. Create calls Show again, which then
        // checks noAds and the configuration afresh.
        _showBannerWhenReady = !_isCreated;

        if (!_isCreated || _isShowing || VantrelManager.noAds || VantrelRemoteConfig.adsConfig.disabel_banner)
            return;

        AdReports.Send(Format, "start");
        _isShowing = true;
        mediation.SetBannerShown(Format.AdUnit, true);
    }

    public void Hide()
    {
        // Cleared before the early return, or a banner hidden before its creation would still
        // appear afterwards.
        _showBannerWhenReady = false;

        if (!_isShowing)
            return;

        AdReports.Send(Format, "hide");
        _isShowing = false;
        mediation.SetBannerShown(Format.AdUnit, false);
    }

    public void SetAutoRefresh(bool isOn)
    {
        if (_isShowing)
            mediation.SetBannerAutoRefresh(Format.AdUnit, isOn);
    }

    public void OnLoadFailed(AdError error)
    {
        AdReports.Send(Format, "not_loaded", "", AdContexts.Error(error));
        AdReports.SendWaterfallInfo(Format, "not_loaded", error.Waterfall);

        if (_isShowing)
            mediation.SetBannerBackground(Format.AdUnit, Color.Clear);
    }

    public void OnClicked(AdInfo ad) => AdReports.Send("clicked", ad, "", AdContexts.BannerClicked(ad), batchMode: true);

    public void OnRevenuePaid(AdInfo ad)
    {
        AdReports.Send("shown", ad, "banner", "", batchMode: true);
        AdReports.Send("paid", ad, "banner", AdContexts.BannerPaid(ad));
        AdReports.SendRevenue(ad);
    }

    private void Create()
    {
        // Has to be true before Show runs, which would otherwise only note the wish again.
        _isCreated = true;
        mediation.CreateBanner(Format.AdUnit);

        if (_showBannerWhenReady)
            Show();
    }
}
