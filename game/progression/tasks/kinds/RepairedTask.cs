using Game.Events;

namespace Game.Entity;

/// <summary>Repair something. What has been repaired no longer answers the check.</summary>
public sealed class RepairedTask : BaseTask
{
    protected override void Listen(Listeners listeners) => listeners.On<TaskEvents.Task.OnRepaired>(OnRepaired);

    protected override void OnTaskChecked() => AddFound(CountRemaining(Subject) == 0);

    private void OnRepaired(TaskEvents.Task.OnRepaired e)
    {
        if (e.TaskID == Subject)
            AddProgress(1);
    }
}
