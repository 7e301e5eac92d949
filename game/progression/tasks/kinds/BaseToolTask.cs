/*
 * Tells the card which tool a task calls for and whether the player's tool already reaches it,
 * again after each claimed upgrade.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>A task that may need a certain level of the tool, which the card then names.</summary>
public abstract class BaseToolTask : BaseTask
{
    [Authored] private readonly bool _isToolLevelTutorialActivated;

    protected abstract int? RequiredToolLevel { get; }

    /// <summary>
    /// A subclass that overrides this has to hand its listeners to base.Listen, or the card no
    /// longer follows upgrades and panel activation.
    /// </summary>
    protected override void Listen(Listeners listeners) => listeners
        .On<UpgradeToolEvents.OnClaimUpgrade>(_ => ShowTool())
        .On<TaskEvents.OnTaskPanelActivated>(_ => ShowTool());

    protected override void OnTaskShowed() => ShowTool();

    private void ShowTool()
    {
        if (!_isToolLevelTutorialActivated || !IsShown || RequiredToolLevel is not { } level)
            return;

        if (GameConfig.Instance.Tool.ToolLevelContainer.TryGetToolBy(level, out var tool))
            EventHolder<TaskEvents.OnToolInf>.CallEvent(new(tool, IsSatisfied: CharacterSaveHandler.ToolLevel >= level));
    }
}
