/*
 * Marks the steps of the tutorial, from moving about to turrets, waves, tools and repairs. For the
 * bare signals the type alone names the step, so a new step needs a new type. The few payloads
 * with data bring the tutorial type, a text or the object to repair.
 */
namespace Game.Events;

public static class TutorialEvents
{
    public sealed record OnTutorialSet(TutorialType TutorialType);
    public sealed record OnTutorialAchieved;

    /// <param name="Text">Null takes the hint away.</param>
    public sealed record OnHint(LocalizationTextSetter? Text);

    public sealed record OnMotionTutorialStart;
    public sealed record OnMotionTutorialComplete;
    public sealed record OnTaskTutorialStart(bool IsMessage, LocalizationTextSetter TutorialMessageSetter);
    /// <summary>
    /// Repeats the flag of the start message, so a listener needn't remember which kind of tutorial
    /// it is ending.
    /// </summary>
    public sealed record OnTaskTutorialComplete(bool IsMessage);
    public sealed record OnTurretPanelActivated;
    public sealed record OnTurretClickHandTutorial;
    public sealed record OnTurretSelected;
    public sealed record OnTurretGetHandTutorial;
    public sealed record OnTurretBuildingStart;
    public sealed record OnTurretBuildingAwait;
    public sealed record OnTurretBuildingClaimAwait;
    public sealed record OnTurretClaimHandTutorial;
    public sealed record OnTurretBuildingComplete;
    public sealed record OnStartWaveTutorial;
    public sealed record OnStartWaveTutorialCompleted;
    public sealed record OnToolUpgradePress;
    public sealed record OnToolClaimPress;
    public sealed record OnToolUpgradeComplete;
    public sealed record OnRepairTutorialStart(RepairableData Data);
    public sealed record OnRepairTutorialComplete;
}
