using Game.Events;

namespace Game.Entity;

/// <summary>Switches its object on or off when a task asks for it. It goes on listening while the object is off.</summary>
public sealed class TaskActivator : Component
{
    [Authored] private readonly TaskID _taskID = null!;

    protected override void OnCreate() => EventHolder<TaskEvents.OnTaskActivationRequest>.AddListener(OnActivationRequest);

    protected override void OnDestroy() => EventHolder<TaskEvents.OnTaskActivationRequest>.RemoveListener(OnActivationRequest);

    private void OnActivationRequest(TaskEvents.OnTaskActivationRequest e)
    {
        if (e.ActivationRequest.ID == _taskID)
            Object.SetActive(e.ActivationRequest.IsActivate);
    }
}
