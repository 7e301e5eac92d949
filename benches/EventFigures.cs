/*
 * Times 10,000 raises of one event, all with the same payload, heard by ten listeners from one
 * lambda that share a captured counter.
 */
using Game.Events;

namespace Benches;

public static class EventFigures
{
    [Figure("events-10000-raise", "ms")]
    public static double Raise()
    {
        var heard = 0;
        var payload = new Nudge();

        for (var i = 0; i < 10; i++)
            EventHolder<Nudge>.AddListener(_ => heard++);

        return Measure.Milliseconds(() =>
        {
            for (var i = 0; i < 10_000; i++)
                EventHolder<Nudge>.CallEvent(payload);
        });
    }

    private sealed class Nudge;
}
