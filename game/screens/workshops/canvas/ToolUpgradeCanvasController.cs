using Game.Events;

namespace Game.UI;

/// <summary>The tool workshop's canvas, which also guides the first upgrade.</summary>
public sealed class ToolUpgradeCanvasController : BaseUpgradeCanvasController<ToolUpgrades>
{
    protected override Listeners Hear(Listeners listeners) => base.Hear(listeners)
        .On<TutorialEvents.OnToolUpgradePress>(_ => OnToolUpgradeStart())
        .On<TutorialEvents.OnToolClaimPress>(_ => model.CallClaimHandTutorialEvent())
        .On<TutorialEvents.OnToolUpgradeComplete>(_ => EndHints())
        .On<UpgradeToolEvents.OnDeactivation>(_ => EndHints());

    private void OnToolUpgradeStart()
    {
        model.CallFadeScreenInEvent();
        model.CallUpgradeHandTutorialEvent();
    }

    private void EndHints()
    {
        model.CallFadeScreenOutEvent();
        model.CallHandTutorialDeactivateEvent();
    }
}
