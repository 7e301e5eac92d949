using System.Text.Json;

namespace Game;

// What the publisher's services will bring one day. Until then there is nobody to ask, and nobody to tell.

public static class VantrelRemoteConfig
{
    /// <summary>Shows the debug menu.</summary>
    public static bool debug { get; set; }

    /// <summary>The publisher doesn't want the game's own events.</summary>
    public static bool events_disable_custom { get; set; }

    internal static void Reset() => (debug, events_disable_custom) = (false, false);
}

/// <summary>Who plays, and on what.</summary>
public sealed class VantrelInfo
{
    public string gameVersion => VantrelManager.appVersion;

    public string deviceOS => Environment.OSVersion.VersionString;
}

public static class GdprPopup
{
    /// <summary>No data leaves this computer, so there is nothing to agree to.</summary>
    public static void ShowPopup() => GameStatics.World.Log.Message("The player would be asked what may be done with his data.");
}

public static class VantrelDebug
{
    public static void LogCallback(string condition, string stackTrace) =>
        VantrelManager.SendEvent("exception", JsonSerializer.Serialize(new { scene = GameStatics.World.Objects.Current.Name, condition, stackTrace }));
}
