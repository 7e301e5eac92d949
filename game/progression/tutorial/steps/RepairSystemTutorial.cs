/*
 * Entering the zone locks the player and picks a hint by what he owns; leaving it, or completing
 * the step, runs EndLesson, which undoes the lock. Only a search for a resource or a finished
 * repair achieves the step, so a player who walks out is held again when he comes back.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>Holds the player in the zone of a repair until he has asked for a missing resource, or has repaired it.</summary>
public sealed class RepairSystemTutorial : BaseTutorial
{
    [Authored] private readonly RepairableData _data = null!;
    [Authored] private readonly LocalizationTextSetter? _searchHint;

    /// <summary>For a player who lacks nothing.</summary>
    [Authored] private readonly LocalizationTextSetter? _payHint;

    public override void Complete()
    {
        // Has to come before base.Complete, which releases the player: EndLesson does nothing once
        // he is released, so neither the end of the repair lesson nor the camera unlock would be
        // sent.
        EndLesson();
        base.Complete();
    }

    protected override void Listen(Listeners listeners) => listeners
        .On<FixableEvents.OnInteractionZoneEntered>(_ => OnZoneEntered())
        .On<FixableEvents.OnInteractionZoneExit>(_ => IsPlayerLocked, _ => OnZoneExit())
        .On<LootableEvents.OnLootableSearch>(_ => IsPlayerLocked, _ => CallAchievedEvent())
        .On<FixableEvents.OnFixCompleted>(_ => OnFixCompleted());

    private void OnZoneEntered()
    {
        LockPlayer();
        EventHolder<TutorialEvents.OnRepairTutorialStart>.CallEvent(new(_data));
        ShowHint(ResourcesSaveHandler.IsResourcesEnough(_data.Resources) ? _payHint : _searchHint);
    }

    private void OnZoneExit()
    {
        EndLesson();
        EventHolder<CameraEvents.OnFollowingCamera>.CallEvent(new());
    }

    private void OnFixCompleted()
    {
        CallAchievedEvent();
        EventHolder<CameraEvents.OnFollowingCamera>.CallEvent(new());
    }

    private void EndLesson()
    {
        if (!IsPlayerLocked)
            return;

        EventHolder<TutorialEvents.OnRepairTutorialComplete>.CallEvent(new());
        ReleasePlayer();
        HideHint();
        EventHolder<CameraEvents.OnCameraUnlock>.CallEvent(new());
    }
}
