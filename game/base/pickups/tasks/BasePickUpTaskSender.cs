using Game.Events;

namespace Game.Entity;

/// <summary>Counts for a task of picking things up: those that still lie there, and the one that has just been taken.</summary>
public abstract class BasePickUpTaskSender : Component, ITaskSender
{
    [Authored] protected readonly TaskID taskID = null!;

    TaskID ITaskSender.TaskID => taskID;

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

    protected abstract void OnDisalbeEvent();

    protected abstract void OnProgressCheck(TaskEvents.Progression.OnProgressCheck check);
}
