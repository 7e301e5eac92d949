/*
 * Checks the countdown timer through the events it raises. Start builds a timer whose seconds, end
 * and skip are written to _heard as text, and the tests run the world and compare that list, order
 * included. The alias keeps Timer apart from System.Threading.Timer.
 */
using Timer = Game.Entity.Timer;

namespace Tests.Core;

public sealed class TimerTests : IDisposable
{
    private readonly TestWorld _world = new();
    private readonly List<string> _heard = [];

    [Fact]
    public void Each_second_is_told_once_and_then_the_end()
    {
        var timer = Start(seconds: 3);

        _world.Run(0.45f);
        Assert.Equal(3, timer.TimeLeft);

        // After 0.65 seconds 2.35 are left and shown as 2, while 2.55 was still shown as 3: the
        // display rounds to the nearest second.
        _world.Run(0.2f);
        Assert.Equal(2, timer.TimeLeft);

        _world.Run(5);
        Assert.Equal(["2", "1", "0", "complete"], _heard);
        Assert.Equal(TimeSpan.Zero, timer.TimeTarget);
    }

    [Fact]
    public void A_skip_that_leaves_something_goes_on_with_one_countdown()
    {
        var timer = Start(seconds: 20);
        timer.SkipTimer(15);
        Assert.Equal(5, timer.TimeLeft);

        _world.Run(4.9f);
        Assert.DoesNotContain("complete", _heard);

        // Runs past the end of the first 20 seconds, so a countdown that survived the skip would
        // add entries.
        _world.Run(20);
        Assert.Equal(["skip", "4", "3", "2", "1", "0", "complete"], _heard);
    }

    [Fact]
    public void A_skip_of_everything_ends_the_wait_at_once()
    {
        var timer = Start(seconds: 20);
        // Skipping 30 of 20 seconds stops at zero, and both events arrive within the call.
        timer.SkipTimer(30);

        Assert.Equal(["skip", "complete"], _heard);
        Assert.Equal(0, timer.TimeLeft);
    }

    [Fact]
    public void Nobody_hears_of_a_timer_that_is_over_but_those_who_count_seconds()
    {
        var timer = Start(seconds: 5);
        timer.ImmediatelyComplete();
        _world.Run(6);
        Assert.Equal(["complete"], _heard);

        // Once completed, the timer can be played again and tells its seconds, but not a second
        // end.
        timer.PlayTimer(1);
        _world.Run(2);
        Assert.Equal(["complete", "0"], _heard);
    }

    [Fact]
    public void Playing_again_ends_the_countdown_before()
    {
        var timer = Start(seconds: 1);
        timer.PlayTimer(3);

        // Two seconds would have been enough for the first countdown to tell "0" and "complete".
        _world.Run(2);

        Assert.Equal(["2", "1"], _heard);
    }

    [Fact]
    public void A_paused_timer_waits()
    {
        var timer = Start(seconds: 2);
        timer.PauseTimer();
        _world.Run(5);
        Assert.Empty(_heard);

        timer.ContinueTimer();
        _world.Run(3);
        Assert.Equal(["1", "0", "complete"], _heard);
    }

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// Listeners are attached before PlayTimer, so nothing told at the start is missed.
    /// </summary>
    private Timer Start(int seconds)
    {
        var timer = new Timer(_world.World, TimeSpan.FromSeconds(seconds));
        timer.OnSecondsUpdate += left => _heard.Add($"{left}");
        timer.OnComplete += () => _heard.Add("complete");
        timer.OnSkip += () => _heard.Add("skip");
        timer.PlayTimer();
        return timer;
    }
}
