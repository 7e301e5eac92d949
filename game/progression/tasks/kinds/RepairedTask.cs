using Game.Events;

namespace Game.Entity;

/// <summary>Repair something. What has been repaired no longer answers the check.</summary>
public sealed class RepairedTask : BaseTask
{
    protected override void Listen(Listeners listeners) =>
        listeners.On<TaskEvents.Task.OnRepaired>(e => e.TaskID == Subject, _ => AddProgress(1));

    protected override void OnTaskChecked() => AddFound(CountRemaining(Subject) == 0);
}
