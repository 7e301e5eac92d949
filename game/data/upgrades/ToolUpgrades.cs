/*
 * Lets workshop code written over IUpgrades work on the tool without naming it. The class holds no
 * state: phase and seconds left are read from and written to CharacterSaveHandler, levels come
 * from GameConfig, and perks adjust price and duration.
 */
namespace Game.Data;

/// <summary>The levels of the gathering tool, as its workshop sees them.</summary>
public sealed class ToolUpgrades : IUpgrades
{
    public static string SkipPlacement => VantrelConfig.REW_SKIP_TOOL_UPGRADE;

    public static UpgradeProgressType Progression
    {
        get => CharacterSaveHandler.ToolProgression;
        set => CharacterSaveHandler.SetToolProgressType(value);
    }

    public static int LeftDuration
    {
        get => CharacterSaveHandler.ToolLeftDuration;
        set => CharacterSaveHandler.SetToolTargetDuration(value);
    }

    /// <summary>
    /// Asks for the saved level plus one, so a tool at level 3 looks up level 4. A failed lookup
    /// becomes null, which callers read as the top.
    /// </summary>
    public static BaseUpgradeData? Next =>
        GameConfig.Instance.Tool.ToolLevelContainer.TryGetToolBy(CharacterSaveHandler.ToolLevel + 1, out var next) ? next : null;

    public static List<ResourceCapacity> Price(BaseUpgradeData level, IPerkBonusProvider perks) => perks.ModifyToolPriceByPerks(level.Resources);

    public static TimeSpan Duration(BaseUpgradeData level, IPerkBonusProvider perks) => perks.ModifyToolCraftingSpeedByPerks(level.Duration);
}
