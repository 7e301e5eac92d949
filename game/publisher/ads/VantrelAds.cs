namespace Game;

/// <summary>
/// The ad service: starts the mediation, and answers for its three formats. Until it has started there are no adverts, and
/// every request is refused.
/// </summary>
public sealed class VantrelAds : Component
{
    private static VantrelAds? _adsInstance;

    [Inject] private readonly IAdMediation _mediation = null!;
    [Inject] private readonly IAdScreening _screeningService = null!;
    [Inject] private readonly IAddOnNetwork _addOnNetwork = null!;

    private AdScreening _screening = null!;
    private AddOnBids _bids = null!;
    private InterstitialTiming _timing = null!;
    private InterstitialAds _interstitials = null!;
    private RewardedAds _rewarded = null!;
    private BannerAd _banner = null!;
    private bool _adsSdkInitialized;

    internal static IAdMediation? Mediation => _adsInstance?._mediation;

    /// <summary>The service, once the mediation is ready for it.</summary>
    private static VantrelAds? Running => _adsInstance is { _adsSdkInitialized: true, _mediation.IsInitialized: true } ads ? ads : null;

    /// <summary>Call it once, when the remote configuration is settled.</summary>
    public static void Init() => _adsInstance?.Run(_adsInstance.InitRoutine());

    public static bool InterstitialAvailable(string placement) =>
        !VantrelManager.noAds && !VantrelRemoteConfig.adsConfig.disabel_interstitial && Running is { } ads && ads._interstitials.IsAvailable(placement);

    /// <summary>
    /// Says whether an interstitial was started. The callback comes when it closes, or at once if there is none; it doesn't
    /// come at all where the publisher has switched interstitials off.
    /// </summary>
    public static bool ShowInterstitial(string placement, Action? onClose = null)
    {
        if (!VantrelManager.noAds && Running is { } ads)
        {
            if (VantrelRemoteConfig.adsConfig.disabel_interstitial)
                return false;

            if (ads._interstitials.TryShow(placement, onClose))
                return true;
        }

        onClose?.Invoke();
        return false;
    }

    public static void ResetInterstitialTimer() => _adsInstance?._timing.NoteInterstitial();

    public static bool RewardedAvailable(string placement) => Running is { } ads && ads._rewarded.IsAvailable(placement);

    /// <summary>Answers exactly once, with whether the reward was earned: when the advert closes, or at once if there is none.</summary>
    public static void ShowRewarded(string placement, Action<bool> callback)
    {
        if (RewardedAvailable(placement))
            Running!._rewarded.Show(placement, callback);
        else
            callback(false);
    }

    public static bool IsBannerEnabled() => VantrelRemoteConfig.gameInternalSettings.use_banner_version_settings
        ? VantrelRemoteConfig.adsInternalSettings.banner_enabled
        : VantrelRemoteConfig.gameInternalSettings.banner_enabled;

    public static void ShowBanner() => _adsInstance?._banner.Show();

    public static void HideBanner() => _adsInstance?._banner.Hide();

    public static void StartBannerAutoRefresh() => _adsInstance?._banner.SetAutoRefresh(true);

    public static void StopBannerAutoRefresh() => _adsInstance?._banner.SetAutoRefresh(false);

    public static void ShowMediationDebugger()
    {
        if (VantrelRemoteConfig.mediation_debugger)
            Mediation?.ShowDebugger();
    }

    /// <summary>Sets up interstitials and the banner, which a start without adverts has left out.</summary>
    internal static void ResumeUnaskedAds() => Running?.SetUpUnaskedAds();

    internal static void Reset() => _adsInstance = null;

    protected override void OnCreate()
    {
        _adsInstance = this;
        _screening = new AdScreening(_screeningService);
        _bids = new AddOnBids(_addOnNetwork, _mediation);
        _timing = new InterstitialTiming(World);
        _interstitials = new InterstitialAds(this, _mediation, _screening, _bids, _timing);
        _rewarded = new RewardedAds(this, _mediation, _screening, _bids, _timing);
        _banner = new BannerAd(_mediation, _bids);
    }

    private IEnumerator<Wait> InitRoutine()
    {
        _timing.Start();
        _bids.Start();
        _screening.Start();

        while (_screening.IsStarting)
            yield return Wait.NextFrame;

        _mediation.Initialize(VantrelConfig.Instance.MediationKey, OnSdkInitialized);
        yield return Wait.Until(static () => Running is not null && VantrelManager.initialized);

        VantrelManager.CrashReportKey("applovin_init", "");
        ShowMediationDebugger();
        VantrelManager.SendEvent("networks_info", AdContexts.Networks(_mediation.Networks));
        SetUpUnaskedAds();

        if (VantrelRemoteConfig.gameInternalSettings.rewarded_enabled)
            _rewarded.SetUp();

        if (!IsBannerEnabled())
            VantrelManager.SendEvent("banner_disabled", "Banner disabled in remote config.");
    }

    private void OnSdkInitialized()
    {
        _adsSdkInitialized = true;
        _screening.WatchAdUnits();
    }

    private void SetUpUnaskedAds()
    {
        if (VantrelManager.noAds)
            return;

        if (VantrelRemoteConfig.gameInternalSettings.interstitial_enabled)
            _interstitials.SetUp();

        if (IsBannerEnabled())
            _banner.SetUp();
    }
}
