/*
 * Brings the publisher's services up in a fixed order and renews the session after a long absence.
 * Init loads the identity and starts InitRoutine, which over several frames waits for consent, the
 * advertising id and the remote configuration, then opens the session, starts the services and
 * sets initialized. The host application's callbacks only store status texts, and the routine
 * polls the one for consent. OnCreate has to run before Init, which does nothing while instance is
 * null. OnPause and OnFocus share _timePause to measure the absence.
 */
namespace Game;

// The start-up sequence, and the session that it opens.
public sealed partial class VantrelManager
{
    private const int SessionTimeOutSeconds = 120;
    private const float offlineWaitForSeconds = 10;

    [Inject] private readonly IHostApplication _host = null!;
    [Inject] private readonly IAttributionService _attribution = null!;

    private readonly VantrelDebug _exceptions = new();
    private SessionPing _ping = null!;
    private bool _initStarted;
    private bool _isLoadTimeAlreadySent;

    /// <summary>Unix seconds at which the game was last paused or lost the focus; 0 if it never was.</summary>
    private int _timePause;

    public string googleCMPPopupStatus { get; private set; } = "";

    public string trackingPopupStatus { get; private set; } = "";

    public string fcmToken { get; private set; } = "";

    /// <summary>Seconds played in all runs together.</summary>
    internal static int PlayTime => instance?._ping.PlayTime ?? 0;

    /// <summary>Starts the services. A second call does nothing.</summary>
    public static void Init()
    {
        // Matches only an existing manager that has not started, so a call before OnCreate leaves
        // the flag unset and a later one still works.
        if (instance is not { _initStarted: false } manager)
            return;

        manager._initStarted = true;
        // Taken before the routine starts, so the load time in app_start also covers the wait for
        // the consent popup.
        var startedAt = manager.World.Wall.GetTimestamp();
        Identity = VantrelIdentity.Load(manager.World);
        manager._host.StartNotifications();
        // Comes after Load, whose result replaces the whole Identity object and would drop this
        // value.
        Identity.installStore = manager._host.GetInstallStore();
        manager.Run(manager.InitRoutine(startedAt));
    }

    /// <summary>Reports how long the player has waited for the first level, once in a run.</summary>
    public static void LogGameLoadTime()
    {
        if (instance is not { _isLoadTimeAlreadySent: false } manager)
            return;

        manager._isLoadTimeAlreadySent = true;
        var loadTime = CurrentTimestampInSeconds - manager._host.GetApplicationStartTimestamp();
        CrashReportKey("game_start", "");
        SendEvent("game_start", $$"""{"load_time": "{{loadTime}}","session_nr": "{{Identity.gameStartCount}}"}""");
    }

    public static void LogException(string exception, string stackTrace) => instance?._exceptions.Report(exception, stackTrace);

    // The host application calls these three by name.

    public void GooleCMPCallback(string status) => googleCMPPopupStatus = status;

    public void TrackingPopupCallback(string status) => trackingPopupStatus = status;

    public void GetFcmTokenFromIos(string token) => fcmToken = token;

    protected override void OnCreate()
    {
        instance = this;
        // PlayTime reaches _ping through instance without a null check, so both are set before the
        // calls below.
        _ping = new SessionPing(World);
        Vantrel.Init();
        RatePopupController.Initialize();
    }

    protected override void OnEnable() => World.Log.Written += _exceptions.LogCallback;

    protected override void OnDisable()
    {
        World.Log.Written -= _exceptions.LogCallback;
        StopRoutines();
    }

    protected override void OnPause()
    {
        _timePause = CurrentTimestampInSeconds;
        _ping.Save();
    }

    /// <summary>
    /// A loss at second 1000 and a return at 1119 keep the session; a return at 1120 makes 120 and
    /// opens a new one. While _timePause is 0, gaining the focus opens nothing, as the seconds
    /// since 1970 would otherwise count as an absence.
    /// </summary>
    protected override void OnFocus(bool hasFocus)
    {
        if (!hasFocus)
        {
            _timePause = CurrentTimestampInSeconds;
        }
        else if (_timePause > 0 && CurrentTimestampInSeconds - _timePause >= SessionTimeOutSeconds)
        {
            OpenSession();
            SendEvent("app_start", "");
        }
    }

    protected override void OnQuit() => _ping.Save();

    private IEnumerator<Wait> InitRoutine(long startedAt)
    {
        _host.ShowConsentPopup();
        // Only the exact text "Done" ends this wait. It has no time limit, and any other status
        // keeps the start-up here.
        yield return Wait.Until(() => googleCMPPopupStatus == "Done");
        yield return Wait.For(Run(AdvertisingIdRoutine()));

        CrashReportKey("app_init", "");
        Run(VantrelRemoteConfig.RemoteConfigRoutine());
        yield return Wait.Until(static () => VantrelRemoteConfig.initialized);

        CrashReportKey("remote_config_init", "");
        SettleVersion();
        OpenSession();
        StartServices();

        // Set before the events below, because events sent earlier are dropped; it also releases
        // the actions that wait in AfterInit.
        initialized = true;
        CrashReportKey("app_start", "");
        SendEvent("app_start", $"{vantrelVersion}; Load time: {(long)World.Wall.GetElapsedTime(startedAt).TotalMilliseconds}ms");
        SendEvent("app_store", Identity.installStore);
        SendEvent("fcm_token", _host.GetPushToken());

        Run(_ping.PingRoutine());

        if (VantrelRemoteConfig.gameInternalSettings.offline_time_enabled)
            Run(new VantrelOfflineManager(World, offlineWaitForSeconds).Track());

        SendEventAfterInit("ads_timing_config", VantrelRemoteConfig.statusOfAdsTimeConfig);
    }

    private IEnumerator<Wait> AdvertisingIdRoutine()
    {
        _host.DetermineAdvertisingInfo();

        // The first question comes a frame after the request, then one per frame while CheckIdfa
        // is true. An exception counts as false and ends the wait.
        do
            yield return Wait.NextFrame;
        while (AskHost(static host => host.CheckIdfa, otherwise: false));

        Identity.deviceIDFA = AskHost(static host => host.IDFA, otherwise: Guid.Empty.ToString());
    }

    private T AskHost<T>(Func<IHostApplication, T> question, T otherwise)
    {
        try
        {
            return question(_host);
        }
        catch (Exception exception)
        {
            World.Log.Message(exception.Message);
            return otherwise;
        }
    }

    /// <summary>From here on events carry the current version as that of the installation; the preferences keep the first one.</summary>
    private void SettleVersion()
    {
        if (VantrelRemoteConfig.version != "")
            Identity.appVersion = VantrelRemoteConfig.version;

        Identity.firstGameInstallAppVersion = appVersion;

        // With 1.0 stored and 1.2 from the remote configuration, both fields of the identity get
        // 1.2 while the stored 1.0 stays.
        if (!Preferences.Has(VantrelKeys.InstallVersion))
            Preferences.SetText(VantrelKeys.InstallVersion, appVersion);

        Preferences.Flush();
    }

    private void OpenSession()
    {
        _host.Init(VantrelConfig.appToken, VantrelConfig.gameId);
        Identity.sessionId = _host.GetSessionId();
    }

    private void StartServices()
    {
        var settings = VantrelRemoteConfig.gameSettings;

        if (!string.IsNullOrEmpty(settings.adjust_id))
            Run(new VantrelAttribution(_attribution, World.Log).Start(settings.adjust_id));

        // Set even when adjust_id is empty, so it marks that the step was passed, not that
        // attribution runs.
        CrashReportKey("adjust_init", "");

        if (!string.IsNullOrEmpty(settings.facebook_id))
            _host.InitializeSocialNetwork();

        VantrelAds.Init();
    }
}
