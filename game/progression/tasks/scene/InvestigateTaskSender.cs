/*
 * Ties a trigger in the scene to a task by their shared id: it reports the player's entry, and
 * runs its wired actions when the task starts or completes.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>The trigger that an <see cref="InvestigateTask"/> sends the player to.</summary>
public sealed class InvestigateTaskSender : Component, ITaskSender
{
    [Authored] private readonly TaskID _taskID = null!;
    [Authored] private readonly List<WiredAction> _onStart = [];
    [Authored] private readonly List<WiredAction> _onComplete = [];

    private Listeners _listeners = null!;

    TaskID ITaskSender.TaskID => _taskID;

    /// <summary>
    /// Listening follows enabling, so an object that is disabled when the task starts or completes
    /// doesn't run those actions later.
    /// </summary>
    protected override void OnCreate() => _listeners = new Listeners()
        .On<TaskEvents.Task.Investigate.OnStart>(e => RunFor(e.TaskID, _onStart))
        .On<TaskEvents.Task.Investigate.OnComplete>(e => RunFor(e.TaskID, _onComplete));

    protected override void OnEnable() => _listeners.Add();

    protected override void OnDisable() => _listeners.Remove();

    protected override void OnTriggerEnter(Collider other)
    {
        // Other colliders are ignored. Each entry is reported, even with no task running, and the
        // task compares the id itself.
        if (other.Get<CharacterController>() is not null)
            EventHolder<TaskEvents.Task.Investigate.OnInvestigated>.CallEvent(new(_taskID));
    }

    private void RunFor(TaskID id, List<WiredAction> actions)
    {
        if (id == _taskID)
            actions.ForEach(action => action.Run());
    }
}
