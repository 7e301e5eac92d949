namespace Game;

public static class VantrelRemoteConfig
{
    /// <summary>Shows the debug menu.</summary>
    public static bool debug { get; set; }

    /// <summary>The publisher doesn't want the game's own events.</summary>
    public static bool events_disable_custom { get; set; }

    /// <summary>Texts that replace built-in ones.</summary>
    public static VantrelSpace.LocalizationData[]? localization { get; set; }

    internal static void Reset() => (debug, events_disable_custom, localization) = (false, false, null);
}
