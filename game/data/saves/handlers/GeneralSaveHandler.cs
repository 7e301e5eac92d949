namespace Game;

/// <summary>Remembers the checkpoint, when the game was left, and what has happened once.</summary>
public static class GeneralSaveHandler
{
    private static ISaveLoadSystem _saveLoadSystem = NoSaveStore.Instance;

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

    /// <summary>How long ago the game was minimised or closed last; nothing if it never was.</summary>
    public static TimeSpan TimeDifference => CountdownClock.Since(General.SavedLastTime);

    /// <summary>When the countdowns of an older game were saved that have no moment of their own.</summary>
    internal static DateTime OlderLastTime => General.OlderLastTime == default ? General.SavedLastTime : General.OlderLastTime;

    private static GeneralData General => _saveLoadSystem.Data.General;

    public static void Initialize(ISaveLoadSystem saveLoadSystem) => _saveLoadSystem = saveLoadSystem;

    public static void SetAsInitialized()
    {
        General.IsInitialized = true;
        _saveLoadSystem.Save();
    }

    /// <summary>Call it when the game is minimised or closed. It also writes what has waited for the next save.</summary>
    public static void SaveCurrentTime()
    {
        (General.OlderLastTime, General.SavedLastTime) = (OlderLastTime, GameStatics.Now);
        _saveLoadSystem.Save();
    }

    public static void SaveCheckPoint(Vector3 position)
    {
        General.CharacterCheckPoint = new(position.X, position.Y, position.Z);
        General.HasYardCheckPoint = true;
        _saveLoadSystem.Save();
    }

    /// <summary>Zero if there is none. Whoever has one of an older game begins where the level does, which is at home.</summary>
    public static Vector3 GetCheckPoint() => General is { HasYardCheckPoint: true, CharacterCheckPoint: var place } ? new(place.x, place.y, place.z) : default;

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

    private static bool AreGemsOnAfter(int task) => Vantrel.remoteConfig.IsGemsAvailable && TaskSaveHandler.AnalyticsTaskIndex > task;
}
