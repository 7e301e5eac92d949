/*
 * Awaits the world's pauses from async methods and checks when and on which thread they go on. The
 * tests start such methods without awaiting them, because time moves only when the test itself
 * steps the world.
 */
using Engine;

namespace Tests.Time;

public sealed class PauseTests : IDisposable
{
    private readonly TestWorld _world = new();
    private readonly List<string> _heard = [];

    [Fact]
    public void A_pause_of_nothing_goes_straight_on_and_a_longer_one_in_a_later_frame()
    {
        // Awaiting the task here would block for good, since the Run below is what ends the second
        // pause.
        _ = Fill();
        Assert.Equal(["first"], _heard);

        _world.Run(0.1f);
        Assert.Equal(["first", "second"], _heard);

        async Task Fill()
        {
            await _world.World.Routines.Pause(Wait.Seconds(0));
            _heard.Add("first");
            await _world.World.Routines.Pause(Wait.Seconds(0.1f));
            _heard.Add("second");
        }
    }

    [Fact]
    public void Cancelling_ends_a_pause_early()
    {
        using var stop = new CancellationTokenSource();
        var waiting = _world.World.Routines.Pause(Wait.Seconds(60), stop.Token);
        // Wraps the pause in a Task whose state can be examined after the step.
        var ending = Watch();

        stop.Cancel();
        _world.Step();
        Assert.True(ending.IsCanceled);

        async Task Watch() => await waiting;
    }

    [Fact]
    public void Background_work_comes_back_to_the_main_thread_before_the_waits_of_its_frame()
    {
        var main = Environment.CurrentManagedThreadId;
        var answeredOn = 0;
        var asker = _world.Spawn<Asker>();
        asker.Ask = async () =>
        {
            await Task.Run(() => Thread.Sleep(1));
            // Noted after the await, so it shows where the continuation runs rather than where the
            // background work ran.
            answeredOn = Environment.CurrentManagedThreadId;
            throw new InvalidOperationException("bad answer");
        };

        // The log entry ends the loop; the limit of 1000 frames makes a lost answer fail instead
        // of hang.
        for (var frame = 0; frame < 1000 && _world.Logged.Count == 0; frame++)
        {
            Thread.Sleep(1);
            _world.Step();
        }

        Assert.Equal(main, answeredOn);
        Assert.Contains(_world.Logged, entry => entry.Text.Contains("bad answer"));
    }

    public void Dispose() => _world.Dispose();

    private sealed class Asker : Component
    {
        public Func<Task>? Ask { get; set; }

        /// <summary>
        /// An exception in an async void method goes to its synchronization context rather than to
        /// a caller, so the test can look for it in the world's log.
        /// </summary>
        protected override async void OnFrame()
        {
            if (Ask is not { } ask)
                return;

            // Cleared before the await, otherwise the next frames would ask again while the first
            // answer is pending.
            Ask = null;
            await ask();
        }
    }
}
