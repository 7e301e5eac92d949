namespace Game;

/// <summary>What the publisher's services offer to the game.</summary>
public static class Vantrel
{
    public static RemoteGameConfig remoteConfig { get; internal set; } = new();

    public static void SendEvent(string eventName, string context) => GameStatics.World.Log.Message($"{eventName}: {context}");
}

/// <summary>What the publisher can change without a new version of the game.</summary>
public sealed class RemoteGameConfig
{
    public bool IsGemsAvailable { get; set; } = true;

    /// <summary>The number of the last task without gems.</summary>
    public int GemsShowAfterLevel { get; set; } = 29;

    public int GemPerInterstitialLevel { get; set; } = 1;

    /// <summary>The player sees when a copy of his progress is kept.</summary>
    public bool AutoSaveIndicatorEnabled { get; set; }
}

/// <summary>The events that the game tells the publisher, in its own words.</summary>
public static class HobrineHandler
{
    public static void UpgradeToolEvent(int level) => Vantrel.SendEvent("tool_upgrade", $"lvl {level}");

    public static void UpgradeWeaponEvent(int level) => Vantrel.SendEvent("weapon_upgrade", $"lvl {level}");
}
