/*
 * Forwards the game's calls to the classes that do the work: VantrelManager for start-up, identity
 * and events, VantrelAds for adverts, VantrelServerManager for the time and GdprPopup for consent.
 * Two steps are added on the way. Custom events pass a switch from the remote configuration, and a
 * completed level is also reported to Offerwall. Level, stage, currency, progression and promo
 * events don't pass that switch.
 */
namespace Game;

/// <summary>The game's only way to the publisher's services.</summary>
public static class Vantrel
{
    /// <summary>
    /// Its properties look up their values at each read, so a caller may keep this object and still
    /// see later changes.
    /// </summary>
    public static VantrelInfo info { get; } = new();

    /// <summary>The services have finished starting.</summary>
    public static bool initialized => VantrelManager.initialized;

    public static string appVersion => VantrelManager.appVersion;

    public static RemoteGameConfig remoteConfig => VantrelManager.remoteConfig;

    /// <summary>The debug menu may be opened.</summary>
    public static bool debug => VantrelRemoteConfig.debug;

    /// <summary>
    /// While this is true, interstitials count as unavailable and ShowBanner shows nothing. Adverts
    /// for a reward don't depend on it.
    /// </summary>
    public static bool noAds => VantrelManager.noAds;

    public static string NimbrookSchema => VantrelManager.NimbrookSchema;

    public static string NimbrookHost => VantrelManager.NimbrookHost;

    public static string NimbrookPort => VantrelManager.NimbrookPort;

    public static string NimbrookKey => VantrelManager.NimbrookKey;

    public static void Init() => VantrelManager.Init();

    /// <summary>
    /// Names no level, so VantrelManager adds the stored level and stage. If events_disable_custom
    /// is set, the event is dropped without a word to the caller.
    /// </summary>
    public static void SendEvent(string eventName, string context)
    {
        if (!VantrelRemoteConfig.gameInternalSettings.events_disable_custom)
            VantrelManager.SendEvent(eventName, context);
    }

    /// <summary>
    /// For an event whose level and stage the caller knows. They go out as given, and the stored
    /// ones stay as they are. The same switch applies.
    /// </summary>
    public static void SendEvent(string eventName, int level, int stage, string context)
    {
        if (!VantrelRemoteConfig.gameInternalSettings.events_disable_custom)
            VantrelManager.SendEvent(eventName, level, stage, context);
    }

    public static void SendEventPromoShow(string promoTargetAppName, string placement) =>
        VantrelManager.SendEventPromoShow(promoTargetAppName, placement);

    public static void SendEventPromoClick(string promoTargetAppName, string placement) =>
        VantrelManager.SendEventPromoClick(promoTargetAppName, placement);

    /// <summary>
    /// Call this before sending events that name no level, as it stores the level under which those
    /// are filed.
    /// </summary>
    public static void LevelStart(int level, string context) => VantrelManager.LevelStart(level, context);

    /// <summary>Also reports the level to the offerwall.</summary>
    public static void LevelComplete(int level, string context)
    {
        VantrelManager.LevelComplete(level, context);
        // Looks for the first entry of OfferwallProgressionData that fits the level. With "5:abc",
        // level 5 yields "abc" and is reported; level 6 finds nothing and is passed over, as
        // happens when the list is null.
        Offerwall.SendProgressionEvent(level);
    }

    public static void LevelFail(int level, string context) => VantrelManager.LevelFail(level, context);

    /// <summary>
    /// Stores the stage for later events that name none.
    /// </summary>
    public static void StageStart(int level, int stage, string context) => VantrelManager.StageStart(level, stage, context);

    public static void StageComplete(int level, int stage, string context) => VantrelManager.StageComplete(level, stage, context);

    public static void StageFail(int level, int stage, string context) => VantrelManager.StageFail(level, stage, context);

    public static void SoftIncome(int amount, int total, string place) => VantrelManager.SoftIncome(amount, total, place);

    public static void SoftOutcome(int amount, int total, string place) => VantrelManager.SoftOutcome(amount, total, place);

    public static void HardIncome(int amount, int total, string place) => VantrelManager.HardIncome(amount, total, place);

    public static void HardOutcome(int amount, int total, string place) => VantrelManager.HardOutcome(amount, total, place);

    /// <summary>
    /// World and stage are names here and travel inside the event's context. The stored level and
    /// stage neither change nor follow from them.
    /// </summary>
    public static void ProgressionStart(string world, string stage, int seq) => VantrelManager.ProgressionStart(world, stage, seq);

    public static void ProgressionFailed(string world, string stage, int seq) => VantrelManager.ProgressionFailed(world, stage, seq);

    public static void ProgressionCompleted(string world, string stage, int seq, int duration) =>
        VantrelManager.ProgressionCompleted(world, stage, seq, duration);

    public static void NoAds() => VantrelManager.NoAds();

    public static void DisableNoAds() => VantrelManager.DisableNoAds();

    /// <summary>
    /// Also switches the refreshing on, so an earlier StopBannerAutoRefresh doesn't outlast this
    /// call.
    /// </summary>
    public static void ShowBanner() => VantrelAds.ShowBanner();

    public static void HideBanner() => VantrelAds.HideBanner();

    public static void StopBannerAutoRefresh() => VantrelAds.StopBannerAutoRefresh();

    /// <summary>
    /// Has an effect only while a banner is shown; with a hidden one, refreshing stays off.
    /// </summary>
    public static void StartBannerAutoRefresh() => VantrelAds.StartBannerAutoRefresh();

    /// <summary>
    /// Returns whether an advert is shown. If none is, onClose has already run by the time this
    /// returns, so a caller mustn't continue the game in both places.
    /// </summary>
    public static bool ShowInterstitial(string placement, Action? onClose = null) => VantrelAds.ShowInterstitial(placement, onClose);

    public static bool InterstitialAvailable(string placement) => VantrelAds.InterstitialAvailable(placement);

    /// <summary>
    /// Ask this before offering a reward: without an advert, ShowRewarded calls back at once with
    /// false.
    /// </summary>
    public static bool RewardedAvailable(string placement) => VantrelAds.RewardedAvailable(placement);

    /// <summary>Tells the publisher whether a button for a reward could keep its promise.</summary>
    public static void RewardedButtonActive(string placement) => VantrelManager.RewardedButtonActive(placement);

    /// <summary>Always answers, with whether the reward was earned.</summary>
    public static void ShowRewarded(string placement, Action<bool> callback) => VantrelAds.ShowRewarded(placement, callback);

    /// <summary>In Unix seconds, or -1 if the service doesn't answer. Frames go on meanwhile.</summary>
    public static Task<int> GetServerTime() => VantrelServerManager.GetServerTime();

    public static void ShowRatePopup() => VantrelManager.ShowRatePopup();

    /// <summary>Asks again what may be done with the player's data.</summary>
    public static void ShowGDPRPopup() => GdprPopup.ShowPopup();

    public static void LogGameLoadTime() => VantrelManager.LogGameLoadTime();

    /// <summary>Adds a fact to whatever crash is reported next.</summary>
    public static void CrashlyticsCustomKey(string key, string value) => VantrelManager.CrashReportKey(key, value);

    public static void LogException(string exception, string stackTrace) => VantrelManager.LogException(exception, stackTrace);
}
