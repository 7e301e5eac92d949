using Game.Events;

namespace Game.Entity;

/// <summary>Holds the player at the tool workshop from his first visit with the price until he has claimed the new tool.</summary>
public sealed class UpgradeToolTutorial : BaseTutorial
{
    [Authored] private readonly LocalizationTextSetter? _hint;
    [Authored] private readonly LocalizationTextSetter? _claimHint;

    /// <summary>Held in front of a price that he can't pay, the player would never get away. Perks only make it cheaper.</summary>
    private static bool CanPay => GameConfig.Instance.Tool.ToolLevelContainer.TryGetToolBy(CharacterSaveHandler.ToolLevel + 1, out var next)
        && ResourcesSaveHandler.IsResourcesEnough(next.Resources);

    protected override void Listen(Listeners listeners) => listeners
        .On<UpgradeToolEvents.OnUpgradeEnter>(_ => CanPay, _ => OnUpgradeEnter())
        .On<UpgradeToolEvents.OnDeactivation>(_ => OnZoneLeft())
        .On<UpgradeToolEvents.OnClaimEnter>(_ => OnClaimEnter())
        .On<TaskEvents.Task.OnToolUpgraded>(_ => OnToolUpgraded());

    private void OnUpgradeEnter()
    {
        LockPlayer();
        EventHolder<TutorialEvents.OnToolUpgradePress>.CallEvent(new());
        ShowHint(_hint);
    }

    private void OnClaimEnter()
    {
        EventHolder<TutorialEvents.OnToolClaimPress>.CallEvent(new());
        ShowHint(_claimHint);
    }

    /// <summary>The player has only grazed the zone, or was pushed out of it.</summary>
    private void OnZoneLeft()
    {
        ReleasePlayer();
        HideHint();
    }

    private void OnToolUpgraded()
    {
        ReleasePlayer();
        EventHolder<TutorialEvents.OnToolUpgradeComplete>.CallEvent(new());
        CallAchievedEvent();
    }
}
