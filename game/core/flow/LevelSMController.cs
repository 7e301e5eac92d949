namespace Game.Core;

public sealed class LevelSMController
{
    /// <summary>A raid is going on. Save handlers of places then use the raid's records.</summary>
    public static bool IsRaid { get; internal set; }
}
