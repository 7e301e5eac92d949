using System.Globalization;

namespace Game;

/// <summary>Remembers the checkpoint, the time, and what has happened once.</summary>
public static class GeneralSaveHandler
{
    private const string RaidTimeKey = "RAID_SAVED_LAST_TIME";

    private static ISaveLoadSystem _saveLoadSystem = NoSaveStore.Instance;
    private static CountdownClock _homeClock = null!;
    private static CountdownClock _raidClock = null!;
    private static Scenes? _scenes;

    public static bool IsInitialized => General.IsInitialized;

    public static bool IsFirstToolMultiply => General.IsFirstToolMultiply;

    public static bool IsFirstWeaponMultiply => General.IsFirstWeaponMultiply;

    public static bool IsNoAdsFirstShown => General.IsNoAdsFirstShown;

    public static bool IsDiscordClicked => General.IsDiscordClicked;

    /// <summary>Seconds left.</summary>
    public static int GetToolMultiplyDuration => General.ToolMultiplyLeftDuration;

    /// <summary>Seconds left.</summary>
    public static int GetWeaponMultiplyDuration => General.WeaponMultiplyLeftDuration;

    public static bool IsGemsAvailable => AreGemsOnAfter(Vantrel.remoteConfig.GemsShowAfterLevel);

    public static bool IsGemPerInterstitial => AreGemsOnAfter(Vantrel.remoteConfig.GemPerInterstitialLevel);

    /// <summary>
    /// How long the countdowns of this place have stood still. Take it off once when you restore one, and once when the
    /// game is resumed.
    /// </summary>
    public static TimeSpan TimeDifference => Clock.Away;

    private static GeneralData General => _saveLoadSystem.Data.General;

    private static CountdownClock Clock => SaveHandlers.IsRaid ? _raidClock : _homeClock;

    public static void Initialize(ISaveLoadSystem saveLoadSystem)
    {
        _saveLoadSystem = saveLoadSystem;
        _homeClock = new(() => General.SavedLastTime, time => General.SavedLastTime = time);

        // The raid's tree has no place for a time.
        _raidClock = new(ReadRaidTime, WriteRaidTime);

        _scenes?.Unloaded -= OnSceneUnloaded;
        _scenes = saveLoadSystem == NoSaveStore.Instance ? null : GameStatics.World.Scenes;
        _scenes?.Unloaded += OnSceneUnloaded;
    }

    public static void SetAsInitialized()
    {
        General.IsInitialized = true;
        _saveLoadSystem.Save();
    }

    /// <summary>Call this when the game is minimised or closed.</summary>
    public static void SaveCurrentTime() => SaveTime(GameStatics.Now);

    /// <summary>Call this if the game has stood still since then.</summary>
    public static void SaveTime(DateTime stopped)
    {
        Clock.Leave(stopped);
        _saveLoadSystem.Save();
    }

    /// <summary>
    /// Call this before you save how many seconds a countdown has left. A crash then doesn't make it lose the same seconds
    /// twice.
    /// </summary>
    public static void KeepTime() => Clock.KeepTime();

    /// <summary><see cref="KeepTime"/> for a countdown that is stored outside the saved game.</summary>
    public static void SaveKeptTime()
    {
        KeepTime();
        _saveLoadSystem.Save();
    }

    public static void SaveCheckPoint(Vector3 position)
    {
        General.CharacterCheckPoint = new(position.X, position.Y, position.Z);
        _saveLoadSystem.Save();
    }

    public static Vector3 GetCheckPoint() => new(General.CharacterCheckPoint.x, General.CharacterCheckPoint.y, General.CharacterCheckPoint.z);

    public static void SetToolMultiplyDuration(int duration)
    {
        General.IsFirstToolMultiply = false;
        General.ToolMultiplyLeftDuration = duration;
        _saveLoadSystem.Save();
    }

    public static void SetWeaponMultiplyDuration(int duration)
    {
        General.IsFirstWeaponMultiply = false;
        General.WeaponMultiplyLeftDuration = duration;
        _saveLoadSystem.Save();
    }

    public static void SetNoAdsAsShown()
    {
        General.IsNoAdsFirstShown = true;
        _saveLoadSystem.Save();
    }

    public static void SetDiscrordAsClicked()
    {
        General.SetDiscordAsClicked();
        _saveLoadSystem.Save();
    }

    // The boot and the cutscenes have no timers, so they must not use up the time away of the scenes that do.
    private static void OnSceneUnloaded(Scene scene)
    {
        if (Clock.IsInUse)
            SaveCurrentTime();
    }

    private static DateTime ReadRaidTime() =>
        DateTime.TryParse(GameStatics.World.Preferences.GetText(RaidTimeKey), CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind, out var time) ? time : default;

    private static void WriteRaidTime(DateTime time)
    {
        GameStatics.World.Preferences.SetText(RaidTimeKey, time.ToString("O", CultureInfo.InvariantCulture));
        GameStatics.World.Preferences.Flush();
    }

    private static bool AreGemsOnAfter(int task) => Vantrel.remoteConfig.IsGemsAvailable && TaskSaveHandler.AnalyticsTaskIndex > task;
}
