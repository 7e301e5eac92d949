/*
 * Checks how coroutines are looped, keyed, copied and timed in a small test world. A test starts
 * routines through a spawned CoroutineHandler or the static CoroutineRunner, moves time on with
 * Run and then compares a step counter. xUnit makes a new instance for each test, so world and
 * counter begin fresh, while static state outlives the instance and is cleared by
 * GameStatics.Reset in Dispose.
 */
using Engine;
using Game;
using Game.Core;

namespace Tests.Core;

public sealed class RoutineServiceTests : IDisposable
{
    private readonly TestWorld _world = new();
    private int _steps;

    [Fact]
    public void Loops_wait_first_and_end_when_their_service_is_switched_off()
    {
        var service = _world.Spawn<CoroutineHandler>();
        service.LoopCoroutine(1, () => _steps++);
        _world.Run(0.9f);
        Assert.Equal(0, _steps);

        // By now 2.1 seconds have passed, so a one-second loop was due at 1 and at 2.
        _world.Run(1.2f);
        Assert.Equal(2, _steps);

        service.Object.SetActive(false);
        service.Object.SetActive(true);
        _world.Run(2);
        Assert.Equal(2, _steps);
    }

    [Fact]
    public void Only_real_time_goes_on_in_a_paused_game()
    {
        var service = _world.Spawn<CoroutineHandler>();
        var scaled = 0;
        service.LoopCoroutine(0.1f, () => scaled++);
        service.LoopRealTimeCoroutine(0.1f, () => _steps++);
        _world.World.Time.Scale = 0;

        // Five periods of 0.1 fit into 0.55 seconds, with half a period to spare for uneven
        // frames.
        _world.Run(0.55f);

        Assert.Equal((0, 5), (scaled, _steps));
    }

    [Fact]
    public void A_key_stays_taken_until_it_is_given_back()
    {
        Assert.NotNull(CoroutineRunner.StartRoutine("rain", Count()));
        Assert.Null(CoroutineRunner.StartRoutine("rain", Count()));
        _world.Run(0.1f);
        Assert.Equal(1, _steps);
        // The routine has already counted its step, yet its key is still taken until StopRoutine
        // frees it.
        Assert.True(CoroutineRunner.IsHasStartedCoroutine("rain"));

        CoroutineRunner.StopRoutine("rain");
        Assert.NotNull(CoroutineRunner.StartRoutine("rain", Count()));
    }

    [Fact]
    public void A_copied_item_runs_only_when_it_is_told_to()
    {
        var owner = _world.Spawn<CoroutineHandler>();
        var copy = new CoroutineItem(new CoroutineItem(owner, Count()));
        copy.Stop();
        _world.Run(0.1f);
        Assert.Equal(0, _steps);

        copy.Start();
        _world.Run(0.1f);
        Assert.Equal(1, _steps);
    }

    [Fact]
    public void A_stopwatch_logs_what_has_succeeded_and_passes_on_what_has_failed()
    {
        var service = _world.Spawn<CoroutineHandler>();
        StopwatchHelper.Track("baking", () => _world.Wall.Pass(TimeSpan.FromMilliseconds(40)));
        var waiting = StopwatchHelper.TrackAsync("waiting", service.DelayedCoroutine(0.5f, null));
        var failing = StopwatchHelper.TrackAsync("failing", () => Task.FromException<int>(new IOException()));

        _world.Run(1);

        Assert.Equal((true, true), (waiting.IsCompletedSuccessfully, failing.IsFaulted));
        // The pattern accepts 490 to 519 ms, as the wait ends on a frame. Its anchors also prove
        // that the failed task logged nothing.
        Assert.Matches("^\"baking\": 40ms \"waiting\": (49|50|51).ms$", string.Join(' ', _world.Logged.Select(entry => entry.Text)));
    }

    public void Dispose()
    {
        _world.Dispose();
        GameStatics.Reset();
    }

    /// <summary>
    /// Counts one frame late, so a step proves that the world ran the routine and not merely that
    /// it was started.
    /// </summary>
    private IEnumerator<Wait> Count()
    {
        yield return Wait.NextFrame;
        _steps++;
    }
}
