/*
 * Start reads from the remote configuration whether screening is on, and if so hooks up the
 * service and starts it. IsStarting stays true until the service answers through OnStarted.
 * WatchAdUnits registers the screened formats, and FullScreenAds asks IsBlocked before showing an
 * advert and reloads on Blocked. With screening off, nothing is watched or reported as blocked.
 */
namespace Game;

/// <summary>Puts the screening service in front of the mediation, if the publisher wants that.</summary>
internal sealed class AdScreening(IAdScreening service)
{
    private bool _isEnabled;

    public event Action<AdFormat>? Blocked;

    /// <summary>The mediation has to wait until this is over.</summary>
    public bool IsStarting { get; private set; }

    public void Start()
    {
        var (internals, ads) = (VantrelRemoteConfig.gameInternalSettings, VantrelRemoteConfig.adsInternalSettings);
        // Both flags are set before the service starts, so an answer that comes within that call
        // can still clear IsStarting.
        IsStarting = _isEnabled = internals.use_appharbr_version_settings ? ads.appharbr_enabled : internals.appharbr_enabled;

        if (!_isEnabled)
        {
            VantrelManager.SendEventAfterInit("appharbr_disabled", "");
            return;
        }

        service.Blocked += OnBlocked;
        service.Analyzed += static format => VantrelManager.SendEvent($"appharbr_{format.ShortName}_analyzed", "");
        service.Start(VantrelConfig.Instance.ScreeningKey, ads.appharbr_inter_ad_time_limit, OnStarted);
    }

    public void WatchAdUnits()
    {
        Watch(AdFormat.Rewarded);

        if (VantrelManager.noAds)
            return;

        Watch(AdFormat.Interstitial);
        Watch(AdFormat.Banner);
    }

    public bool IsBlocked(AdFormat format) => _isEnabled && format.IsScreened && service.IsBlocked(format.AdUnit);

    private void Watch(AdFormat format)
    {
        if (_isEnabled && format.IsScreened)
            service.Watch(format, format.AdUnit);
    }

    private void OnStarted(string? error)
    {
        // Cleared on an error too, so a failed start doesn't hold up the mediation.
        IsStarting = false;
        VantrelManager.SendEventAfterInit(error is null ? "appharbr_init" : "appharbr_init_error", error ?? "");
    }

    private void OnBlocked(AdFormat format)
    {
        VantrelManager.SendEvent($"appharbr_{format.ShortName}_blocked", "");
        Blocked?.Invoke(format);
    }
}
