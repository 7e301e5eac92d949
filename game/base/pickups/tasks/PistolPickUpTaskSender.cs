/*
 * Relays the pistol's pick-up as a global task event that carries no task ID, and answers progress
 * checks for its own task ID alone, with one call to the check's callback.
 */
using Game.Events;

namespace Game.Entity;

public sealed class PistolPickUpTaskSender : BasePickUpTaskSender
{
    [Authored, FillsItself] private readonly PistolPickUpController _pistol = null!;

    protected override void OnEnableEvent() => _pistol.OnPickUp += Report;

    protected override void OnDisalbeEvent() => _pistol.OnPickUp -= Report;

    protected override void OnProgressCheck(TaskEvents.Progression.OnProgressCheck check)
    {
        if (check.TaskID == taskID)
            check.ProgressCallback.AddProgress();
    }

    private static void Report() => EventHolder<TaskEvents.Task.OnPistolPickedUp>.CallEvent(new());
}
