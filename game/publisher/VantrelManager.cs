using System.Text.Json;

namespace Game;

/// <summary>
/// The core of the publisher's layer. Its component lives on the object "[Vantrel]", starts the services before the first
/// scene, runs their routines and receives the host application's messages.
/// </summary>
public sealed partial class VantrelManager : Component
{
    public const string vantrelVersion = "05-02-2025";

    /// <summary>The host application addresses its messages to this object.</summary>
    public const string ObjectName = "[Vantrel]";

    /// <summary>The start-up has finished. The boot scene waits for this, and events that are sent earlier are dropped.</summary>
    public static bool initialized { get; private set; }

    public static VantrelIdentity Identity { get; private set; } = new();

    public static RemoteGameConfig remoteConfig { get; set; } = new();

    public static string appVersion => Identity.appVersion;

    /// <summary>Interstitials and the banner are off. Rewarded adverts stay.</summary>
    public static bool noAds => Preferences.GetInt(VantrelKeys.NoAds) == 1;

    public static string NimbrookSchema => VantrelRemoteConfig.gameSettings.nimbrook_schema ?? "";

    public static string NimbrookHost => VantrelRemoteConfig.gameSettings.nimbrook_host ?? "";

    public static string NimbrookPort => VantrelRemoteConfig.gameSettings.nimbrook_port ?? "";

    public static string NimbrookKey => VantrelRemoteConfig.gameSettings.nimbrook_key ?? "";

    public static int CurrentTimestampInSeconds => (int)Math.Round(GameStatics.World.Wall.GetUtcNow().ToUnixTimeMilliseconds() / 1000.0);

    /// <summary>Nothing in a world without the project's services.</summary>
    internal static VantrelManager? instance { get; private set; }

    internal static IHostApplication? Host => instance?._host;

    internal static IAttributionService? Attribution => instance?._attribution;

    private static Preferences Preferences => GameStatics.World.Preferences;

    /// <summary>Restores the identity from the settings file, but only if the preferences have lost it.</summary>
    public static void LoadSettings()
    {
        try
        {
            if (!Preferences.Has(VantrelKeys.DeviceId) && GameStatics.World.Data.ReadText(VantrelSavedSettings.FileName) is { } text)
                Json.Members.Read<VantrelSavedSettings>(text)?.Restore(Preferences);
        }
        catch (Exception exception) when (exception is JsonException or IOException or UnauthorizedAccessException)
        {
            GameStatics.World.Log.Error($"Error loading settings from JSON: {exception.Message}");
        }
    }

    public static void SaveSettings()
    {
        Preferences.Flush();

        try
        {
            GameStatics.World.Data.Write(VantrelSavedSettings.FileName, Json.Members.WriteBytes(VantrelSavedSettings.From(Preferences)));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            GameStatics.World.Log.Error($"Setting save exception: {exception.Message}");
        }
    }

    public static void NoAds()
    {
        Preferences.SetInt(VantrelKeys.NoAds, 1);
        SaveSettings();
        VantrelAds.HideBanner();
        SendEventAfterInit("enable_noads", "");
    }

    public static void DisableNoAds()
    {
        Preferences.SetInt(VantrelKeys.NoAds, 0);
        SaveSettings();
        VantrelAds.ResumeUnaskedAds();
        SendEventAfterInit("disable_noads", "");
    }

    /// <summary>Asks the host application to open the store's rating dialog.</summary>
    public static void ShowRatePopup() => Host?.ShowRatePopup();

    /// <summary>Adds a fact to the crash report that the host application may send next.</summary>
    public static void CrashReportKey(string key, string value) => Host?.SetCrashKey(key, value);

    /// <summary>Runs an action once the start-up has finished, and never within this call.</summary>
    internal static void AfterInit(Action action)
    {
        instance?.Run(WaitAndRun());

        IEnumerator<Wait> WaitAndRun()
        {
            yield return Wait.Until(static () => initialized);
            action();
        }
    }

    internal static void Reset()
    {
        (instance, initialized, Identity, remoteConfig) = (null, false, new VantrelIdentity(), new RemoteGameConfig());
        VantrelAds.Reset();
        VantrelLocalization.Reset();
        RatePopupController.Reset();
        LocalAdNetwork.Reset();
    }
}
