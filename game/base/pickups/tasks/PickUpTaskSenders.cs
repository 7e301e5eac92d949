/*
 * Ties pickups to tasks for as long as the senders are enabled. The base class listens for
 * progress checks and calls hooks in which each subclass adds or removes its listener on its own
 * controller. A check lets a sender add one to the matching task, and a collected pickup is
 * reported by an event of its kind.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>Counts for a task of picking things up: those that still lie there, and the one that has just been taken.</summary>
public abstract class BasePickUpTaskSender : Component
{
    [Authored] protected readonly TaskID taskID = null!;

    /// <summary>
    /// Sealed, so a subclass cannot lose the progress listener by overriding it; its own
    /// subscriptions go into OnEnableEvent.
    /// </summary>
    protected sealed override void OnEnable()
    {
        EventHolder<TaskEvents.Progression.OnProgressCheck>.AddListener(OnProgressCheck);
        OnEnableEvent();
    }

    protected sealed override void OnDisable()
    {
        EventHolder<TaskEvents.Progression.OnProgressCheck>.RemoveListener(OnProgressCheck);
        OnDisalbeEvent();
    }

    protected abstract void OnEnableEvent();

    /// <summary>
    /// Has to undo what OnEnableEvent did, or enabling the component again would make one pickup
    /// report twice.
    /// </summary>
    protected abstract void OnDisalbeEvent();

    protected abstract void OnProgressCheck(TaskEvents.Progression.OnProgressCheck check);
}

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

    /// <summary>
    /// The event carries no task ID, unlike the one for resources, so no instance is needed.
    /// </summary>
    private static void Report() => EventHolder<TaskEvents.Task.OnPistolPickedUp>.CallEvent(new());
}

public sealed class ResourcePickUpTaskSender : BasePickUpTaskSender
{
    [Authored, FillsItself] private readonly ResourcePickUpController _resource = null!;

    protected override void OnEnableEvent() => _resource.OnPickUp += Report;

    protected override void OnDisalbeEvent() => _resource.OnPickUp -= Report;

    protected override void OnProgressCheck(TaskEvents.Progression.OnProgressCheck check)
    {
        // A collected bundle lives on until its delayed destruction and can still receive checks,
        // so IsPickedUp keeps it from being counted as lying there.
        if (check.TaskID == taskID && !_resource.IsPickedUp)
            check.ProgressCallback.AddProgress();
    }

    private void Report() => EventHolder<TaskEvents.Task.OnResourcePickedUp>.CallEvent(new(taskID));
}
