namespace Game.UI;

/// <summary>The result of a tool upgrade, with what the new tool can break.</summary>
public sealed class ToolResultController : BaseResultController<ToolUpgrades>
{
    protected override bool TryInit()
    {
        var levels = GameConfig.Instance.Tool.ToolLevelContainer;
        var level = CharacterSaveHandler.ToolLevel;

        if (!levels.TryGetToolBy(level - 1, out var previous) || !levels.TryGetToolBy(level, out var next))
            return false;

        model.Init(previous, next);
        return true;
    }
}
