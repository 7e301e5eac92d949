/*
 * Relays the pick-up of a resource as a task event that carries this sender's task ID, and answers
 * progress checks for that ID.
 */
using Game.Events;

namespace Game.Entity;

public sealed class ResourcePickUpTaskSender : BasePickUpTaskSender
{
    [Authored, FillsItself] private readonly ResourcePickUpController _resource = null!;

    protected override void OnEnableEvent() => _resource.OnPickUp += Report;

    protected override void OnDisalbeEvent() => _resource.OnPickUp -= Report;

    protected override void OnProgressCheck(TaskEvents.Progression.OnProgressCheck check)
    {
        // Progress is added only while the resource is still there to take.
        if (check.TaskID == taskID && !_resource.IsPickedUp)
            check.ProgressCallback.AddProgress();
    }

    private void Report() => EventHolder<TaskEvents.Task.OnResourcePickedUp>.CallEvent(new(taskID));
}
