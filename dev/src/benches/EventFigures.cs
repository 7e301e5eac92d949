/*
 * Measures what it costs to raise an event with ten listeners. RaiseAll is the work behind all
 * three figures: Raise times a whole batch, One converts that time to a single raise, and Garbage
 * divides the batch's bytes. The listeners are registered by Nudge's static constructor, once in a
 * process.
 */
using Game.Events;

namespace Dev.Benches;

public static class EventFigures
{
    /// <summary>
    /// Size of a batch, by which the figures for one raise are divided. A batch of 0.5 ms gives 0.5
    /// × 1,000,000 / 10,000 = 50 ns a raise.
    /// </summary>
    private const int Raises = 10_000;

    [Figure("events-10000-raise", "ms")]
    public static double Raise()
    {
        // Creating the first payload also registers the listeners, so both happen before the
        // measuring starts.
        var payload = new Nudge();
        return Measure.Milliseconds(() => RaiseAll(payload));
    }

    /// <summary>Raising one event that has ten different listeners.</summary>
    [Figure("event-to-10-listeners", "ns")]
    public static double One() => Raise() * 1_000_000 / Raises;

    /// <summary>The garbage of a raise, beyond the payload itself.</summary>
    [Figure("event-garbage", "B")]
    public static double Garbage()
    {
        var payload = new Nudge();
        return Measure.Garbage(() => RaiseAll(payload)) / Raises;
    }

    private static void RaiseAll(Nudge payload)
    {
        for (var i = 0; i < Raises; i++)
            EventHolder<Nudge>.CallEvent(payload);
    }

    private sealed class Nudge
    {
        public int Heard { get; private set; }

        // Different methods, as in the game: the processor can't guess which one comes next.
        static Nudge()
        {
            // Called in this order, the ten listeners take Heard from 0 to 15, 9, 14, 6, 15 and
            // finally 5.
            EventHolder<Nudge>.AddListener(static nudge => nudge.Heard += 1);
            EventHolder<Nudge>.AddListener(static nudge => nudge.Heard += 2);
            EventHolder<Nudge>.AddListener(static nudge => nudge.Heard += 3);
            EventHolder<Nudge>.AddListener(static nudge => nudge.Heard += 4);
            EventHolder<Nudge>.AddListener(static nudge => nudge.Heard += 5);
            EventHolder<Nudge>.AddListener(static nudge => nudge.Heard ^= 6);
            EventHolder<Nudge>.AddListener(static nudge => nudge.Heard ^= 7);
            EventHolder<Nudge>.AddListener(static nudge => nudge.Heard ^= 8);
            EventHolder<Nudge>.AddListener(static nudge => nudge.Heard ^= 9);
            EventHolder<Nudge>.AddListener(static nudge => nudge.Heard -= 10);
        }
    }
}
