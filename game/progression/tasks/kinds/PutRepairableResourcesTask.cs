/*
 * Follows one resource of a repair: each payment adds its amount, and a check works out earlier
 * payments from what is left.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>Pay one resource of a repair's price. The target is that resource's full amount.</summary>
public sealed class PutRepairableResourcesTask : BasePriceTask
{
    [Authored] private readonly ResourceData _resources = null!;

    protected override bool IsPaid => false;

    protected override IReadOnlyList<ResourceCapacity> GetPrice()
    {
        IReadOnlyList<ResourceLeftSaveData> left = [];
        EventHolder<TaskEvents.Progression.OnRepairableProgressCheck>.CallEvent(new(Subject, answer => left = answer));
        // Other resources of the repair are dropped, so the list is empty if this one isn't in the
        // answer.
        return [.. left.Where(entry => entry.ID == _resources.ID).Select(entry => new ResourceCapacity(_resources, entry.Count, isPerkAffect: false))];
    }

    protected override void Listen(Listeners listeners) => base.Listen(listeners
        .On<FixableEvents.OnFixResourcePayment>(e => e.ID == Subject && e.Resource.Data == _resources, e => AddProgress(e.Resource.Capacity)));

    protected override void OnTaskChecked()
    {
        // With nothing left under the id, the full target is found. Otherwise a target of 50 with
        // 20 left gives 30, and an empty list adds nothing.
        if (CountRemaining(Subject) == 0)
            AddFound(TaskProgressTarget);
        else if (GetPrice() is [var left])
            AddFound(TaskProgressTarget - left.Capacity);
    }
}
