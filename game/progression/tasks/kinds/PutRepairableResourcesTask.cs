using Game.Events;

namespace Game.Entity;

/// <summary>Pay one resource of a repair's price. The target is that resource's full amount.</summary>
public sealed class PutRepairableResourcesTask : BaseTask
{
    [Authored] private readonly ResourceData _resources = null!;

    protected override void Listen(Listeners listeners) =>
        listeners.On<FixableEvents.OnFixResourcePayment>(e => e.ID == Subject && e.Resource.Data == _resources, e => AddProgress(e.Resource.Capacity));

    protected override void OnTaskChecked()
    {
        if (CountRemaining(Subject) == 0)
            AddFound(TaskProgressTarget);
        else
            EventHolder<TaskEvents.Progression.OnRepairableProgressCheck>.CallEvent(new(Subject, AddPaid));
    }

    private void AddPaid(IReadOnlyList<ResourceLeftSaveData> left)
    {
        if (left.FirstOrDefault(entry => entry.ID == _resources.ID && entry.Count < TaskProgressTarget) is { } entry)
            AddFound(TaskProgressTarget - entry.Count);
    }
}
