namespace Game;

/// <summary>
/// The publisher's services as far as this game has them: they start at once, keep the built-in tuning, and write what
/// would be sent into the log.
/// </summary>
public sealed partial class VantrelManager : Component
{
    private const string LevelKey = "vantrel_level";
    private const string StageKey = "vantrel_stage";
    private const string NoAdsKey = "vantrel_noads";

    private static bool _isLoadTimeAlreadySent;

    /// <summary>The boot scene waits for this.</summary>
    public static bool initialized { get; private set; }

    public static RemoteGameConfig remoteConfig { get; set; } = new();

    public static string appVersion => GameStatics.World.Device.GameVersion;

    /// <summary>The player has bought his peace: only adverts that he asks for are left.</summary>
    public static bool noAds => Preferences.GetInt(NoAdsKey) == 1;

    // Where saved games would lie outside this computer: nowhere so far.

    public static string NimbrookSchema => "";

    public static string NimbrookHost => "";

    public static string NimbrookPort => "";

    public static string NimbrookKey => "";

    private static Preferences Preferences => GameStatics.World.Preferences;

    /// <summary>Never fails. A second start does nothing.</summary>
    public static void Init() => initialized = true;

    public static void NoAds()
    {
        Preferences.SetInt(NoAdsKey, 1);
        VantrelAds.HideBanner();
        SendEvent("enable_noads", "");
    }

    public static void DisableNoAds()
    {
        Preferences.SetInt(NoAdsKey, 0);
        SendEvent("disable_noads", "");
    }

    /// <summary>There is no store here in which the player could rate the game.</summary>
    public static void ShowRatePopup() => GameStatics.World.Log.Message("The store would ask for a rating.");

    public static void CrashReportKey(string key, string value) => GameStatics.World.Log.Message($"Crash reports say: {key} = {value}");

    /// <summary>In Unix seconds; -1, since there is no server to ask.</summary>
    public static int GetServerTime() => -1;

    /// <summary>Once in a run.</summary>
    public static void LogGameLoadTime()
    {
        if (_isLoadTimeAlreadySent)
            return;

        _isLoadTimeAlreadySent = true;
        SendEvent("game_start", $$"""{"load_time": "{{GameStatics.World.Time.RealNow:0}}"}""");
    }

    internal static void Reset()
    {
        (initialized, _isLoadTimeAlreadySent, remoteConfig) = (false, false, new RemoteGameConfig { IsLocalizationEnabled = true });
        VantrelAds.Reset();
    }

    protected override void OnCreate() => Init();
}
