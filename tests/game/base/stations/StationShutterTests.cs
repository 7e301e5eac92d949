/*
 * Visits each workshop one task before it opens and at that task, for example 4 and 5 for the tool
 * station, and expects either an active shutter without an order button or the button without a
 * shutter.
 */
using Game.Entity;

namespace Tests.Base;

public sealed class StationShutterTests
{
    [Theory]
    [InlineData("tool", 5)]
    [InlineData("gun", 9)]
    [InlineData("craft", 15)]
    public void A_station_is_shuttered_until_its_task_begins(string kind, int task)
    {
        foreach (var isOpen in (bool[])[false, true])
        {
            using var visit = new StationVisit(isOpen ? task : task - 1, "FirstLevel");
            var work = TimedWork.Of(kind, visit);
            work.Enter();

            var shutter = work.Zone.Object.GetInParents<TriggerWorkshopView>(includeInactive: true)!.Object.GetInChildren<StationShutter>();
            Assert.Equal((isOpen, isOpen), (work.OrderButton is not null, shutter is null));
        }
    }
}
