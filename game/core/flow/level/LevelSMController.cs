namespace Game.Core;

/// <summary>Leads through a level: free play, attacks, the choice of turrets, and death.</summary>
public sealed class LevelSMController : Component
{
    /// <summary>A raid is going on: pick-ups, turrets, lootables and territories are saved in its own records.</summary>
    public static bool IsRaid { get; internal set; }
}
