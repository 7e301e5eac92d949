/*
 * Asks for the price by event and gets its progress from the landing event or a check.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>Pay for the signal that makes the helicopter land.</summary>
public sealed class LandHelicopterTask : BasePriceTask
{
    protected override bool IsPaid => false;

    protected override IReadOnlyList<ResourceCapacity> GetPrice()
    {
        // The answer has to arrive during CallEvent, before the return. Without one the price
        // stays empty, and nothing is shown as missing.
        IReadOnlyList<ResourceCapacity> price = [];
        EventHolder<TaskEvents.Progression.OnLandingPriceCheck>.CallEvent(new(answer => price = [answer]));
        return price;
    }

    protected override void Listen(Listeners listeners) => base.Listen(listeners
        .On<TaskEvents.Task.OnHelicopterLanded>(_ => AddProgress(1)));

    protected override void OnTaskChecked() => EventHolder<TaskEvents.Progression.OnHelicopterLandCheck>.CallEvent(new(AddFound));
}
