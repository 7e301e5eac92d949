/*
 * Pins down how single tweens behave: when their start value is read, how delays, loops, clocks
 * and phases count, what callbacks may do, and that running them allocates nothing. The
 * constructor places one box in a hand-driven world, and most tests tween its transform, pass time
 * with Run or Step, then compare the pose or the words that callbacks left in a shared list.
 * Setting the time scale, the wall clock or a component's hook beforehand selects which clock or
 * which part of the frame is examined.
 */
using System.Numerics;
using Engine;

namespace Tests.Tweens;

public sealed class TweenTests : IDisposable
{
    private readonly TestWorld _world = new();
    private readonly List<string> _heard = [];
    private readonly Transform _box;

    public TweenTests()
    {
        var box = new SceneObject(_world.World, "box");
        _world.World.Objects.Place(box);
        _box = box.Transform;
    }

    /// <summary>
    /// The namespace is spelled out because Tweens alone would name the namespace Tests.Tweens at
    /// this place.
    /// </summary>
    private Engine.Tweens Tweens => _world.World.Tweens;

    [Fact]
    public void The_last_update_carries_the_exact_end_and_completion_follows_once()
    {
        var ends = new List<Vector3>();
        var to = new Vector3(0.1f, 7.7f, -3.3f);
        _box.TweenPosition(to, 0.5f, from: Vector3.One).OnUpdate(() => ends.Add(_box.Position)).OnDone(() => _heard.Add("done"));
        // A given start is written within the call, before any frame has run.
        Assert.Equal(Vector3.One, _box.Position);

        // Stops one frame short of the end, so that completion can be pinned to the very last
        // frame.
        _world.Run(0.5f - TestWorld.Frame);
        Assert.Empty(_heard);

        _world.Run(1);
        // Compared without tolerance: the last update has to carry the target itself and not a sum
        // of small steps that lands close to it.
        Assert.Equal(to, ends[^1]);
        // Half a second at sixty frames a second makes 30 updates; the second that follows the end
        // adds none.
        Assert.Equal(30, ends.Count);
        Assert.Equal(["done"], _heard);
    }

    [Fact]
    public void The_start_value_is_read_after_the_delay_unless_it_is_given()
    {
        _box.TweenLocalX(10, 1).Ease(Ease.Linear).After(0.5f).OnStart(() => _heard.Add("start"));
        _world.Run(0.25f);
        Assert.Empty(_heard);

        // Moves the box while the delay still runs. Half a second into the tween it is midway from
        // 20 to 10, at 15; a start read when the tween was made would have given 5.
        _box.LocalPosition = new Vector3(20, 0, 0);
        _world.Run(0.75f);
        Assert.Equal(15, _box.LocalPosition.X, 3);
        Assert.Equal(["start"], _heard);
    }

    [Fact]
    public void A_start_callback_may_still_choose_the_start_value()
    {
        // The callback runs before the start value is read, so the tween leads from 8 to 0 and
        // stands at 4 halfway.
        _box.TweenLocalX(0, 1).Ease(Ease.Linear).After(0.5f).OnStart(() => _box.LocalPosition = new Vector3(8, 0, 0));
        _world.Run(1);

        Assert.Equal(4, _box.LocalPosition.X, 3);
    }

    [Fact]
    public void Tweens_and_sequences_of_no_length_complete_at_the_next_update_and_not_in_the_call()
    {
        _box.TweenScale(2, 0).OnDone(() => _heard.Add("tween"));
        Tweens.Sequence().OnDone(() => _heard.Add("sequence"));
        Tweens.Call(0, () => _heard.Add("call"));
        Assert.Empty(_heard);
        // Even with a duration of 0 nothing is written in the call, so the caller can finish
        // chaining callbacks first. At the next step the three end in the order in which they were
        // made.
        Assert.Equal(Vector3.One, _box.LocalScale);

        _world.Step();
        Assert.Equal(["tween", "sequence", "call"], _heard);
        Assert.Equal(new Vector3(2), _box.LocalScale);
    }

    [Fact]
    public void A_countdown_of_whole_seconds_shows_the_next_one_after_half_a_second()
    {
        var shown = new List<int>();
        // Values are rounded to the nearest whole: 9.55 after 0.45 seconds shows as 10, and 9.45
        // after 0.55 seconds as 9.
        Tweens.Int(10, 0, 10, shown.Add).Ease(Ease.Linear);

        _world.Run(0.45f);
        Assert.Equal(10, shown[^1]);

        _world.Run(0.1f);
        Assert.Equal(9, shown[^1]);

        _world.Run(9.45f);
        Assert.Equal(0, shown[^1]);
        // Repeats are dropped because a number may be reported on several frames; what counts is
        // that none is missing or out of order.
        Assert.Equal([10, 9, 8, 7, 6, 5, 4, 3, 2, 1, 0], shown.Distinct());
    }

    [Theory]
    [InlineData(LoopKind.Restart, 5, 10)]
    [InlineData(LoopKind.Yoyo, 5, 0)]
    [InlineData(LoopKind.Incremental, 15, 20)]
    public void Loops_count_single_passes(LoopKind kind, float inSecondPass, float atTheEnd)
    {
        _box.TweenLocalX(10, 1).Ease(Ease.Linear).After(0.5f).Loops(2, kind).OnLoop(() => _heard.Add("loop")).OnDone(() => _heard.Add("done"));

        // Half a second of delay and one pass of a second leave the second pass half done: 5 from
        // the start again, 5 on the way back, or 10 + 5 when passes add up.
        _world.Run(2);
        Assert.Equal(inSecondPass, _box.LocalPosition.X, 3);
        Assert.Equal(["loop"], _heard);

        _world.Run(1);
        Assert.Equal(atTheEnd, _box.LocalPosition.X);
        // The last pass reports its loop too, just before the end.
        Assert.Equal(["loop", "loop", "done"], _heard);
    }

    [Fact]
    public void At_time_scale_0_only_real_tweens_move()
    {
        _world.World.Time.Scale = 0;
        _box.TweenLocalX(1, 0.5f).OnUpdate(() => _heard.Add("moved"));
        _box.TweenLocalY(1, 0.5f).Real();
        _box.TweenLocalZ(1, 0.5f).In(TweenPhase.PhysicsStep);

        _world.Run(1);
        // Only the tween marked Real has moved, and it is at its end after half a second. The
        // physics phase stands still with the scaled time.
        Assert.Equal(Vector3.UnitY, _box.LocalPosition);
        // The halted tween may make one update when it starts, but not one on each frame.
        Assert.True(_heard.Count <= 1);
    }

    [Fact]
    public void Wall_tweens_miss_nothing_but_a_date_that_is_set_back()
    {
        _world.World.Time.Scale = 0;
        // One unit a second, so x reads as the seconds that the tween has counted: 10 from running
        // and 20 from the wall clock make 30.
        _box.TweenLocalX(100, 100).Ease(Ease.Linear).Wall();

        _world.Run(10);
        _world.Wall.Pass(TimeSpan.FromSeconds(20));
        _world.Step(0);
        Assert.Equal(30, _box.LocalPosition.X, 3);

        // The stopwatch stands still in a sleeping computer.
        _world.Wall.Adjust(TimeSpan.FromSeconds(30));
        _world.Step(0);
        // The 30 seconds set forward count and bring x to 60. The hour set back is ignored instead
        // of rewinding the tween, and ten more seconds give 70.
        _world.Wall.Adjust(TimeSpan.FromHours(-1));
        _world.Run(10);
        Assert.Equal(70, _box.LocalPosition.X, 3);
    }

    [Fact]
    public void Phases_follow_the_frame()
    {
        var watcher = _world.Spawn<Watcher>();
        watcher.AfterFrame = () => _heard.Add("after frame");
        // The tweens are made in the reverse of the expected order, so only their phases can
        // explain the result: physics step, frame, the components' after-frame hook, then late.
        _box.TweenLocalX(1, 1).In(TweenPhase.Late).OnUpdate(() => _heard.Add("late"));
        _box.TweenLocalY(1, 1).OnUpdate(() => _heard.Add("frame"));
        _box.TweenLocalZ(1, 1).In(TweenPhase.PhysicsStep).OnUpdate(() => _heard.Add("physics"));

        _world.Step();
        Assert.Equal(["physics", "frame", "after frame", "late"], _heard);
    }

    [Fact]
    public void Tweens_run_on_inactive_objects_and_end_silently_with_destroyed_ones()
    {
        _box.Object.SetActive(false);
        var tween = _box.TweenLocalX(1, 0.2f).OnUpdate(() => _heard.Add("moved")).OnDone(() => _heard.Add("done"));
        _world.Run(0.1f);
        Assert.NotEmpty(_heard);

        _heard.Clear();
        // Destroying the object ends the tween halfway, without an update or an end callback.
        _box.Object.DestroyNow();
        _world.Run(0.2f);
        Assert.Empty(_heard);
        Assert.False(tween.IsAlive());
    }

    [Fact]
    public void A_handle_never_reaches_the_tween_that_comes_after_its_own()
    {
        var old = _box.TweenLocalX(1, 0.1f);
        _world.Run(0.2f);

        // The same kind of tween, so that the service uses the old one again.
        for (var i = 0; i < 3; i++)
            _box.TweenLocalX(5, 0.1f).OnDone(() => _heard.Add("done"));

        // The old handle must reach none of the three running tweens: a kill, completion or pause
        // would lose or delay a "done", and the added callback would show as "stale". An empty
        // handle is accepted as well.
        old.Kill();
        old.Complete();
        old.Pause();
        old.OnDone(() => _heard.Add("stale"));
        default(Tween).Kill();
        _world.Run(0.2f);

        Assert.Equal(["done", "done", "done"], _heard);
        Assert.Equal(5, _box.LocalPosition.X);
    }

    [Fact]
    public void Callbacks_may_end_their_own_tween_and_start_others()
    {
        Tween self = default;
        self = _box.TweenLocalX(10, 1).Ease(Ease.Linear).OnUpdate(() =>
        {
            if (_box.LocalPosition.X < 5)
                return;

            // Killing the tween in its own update keeps "wrong" from being called, and a new tween
            // may be started from the same callback.
            self.Kill();
            _box.TweenLocalY(1, 0.1f).OnDone(() => _heard.Add("next"));
        }).OnDone(() => _heard.Add("wrong"));

        _world.Run(2);
        // At 10 units a second a frame moves the box by about 0.17, so the first value not below 5
        // lies under 5.2.
        Assert.InRange(_box.LocalPosition.X, 5, 5.2f);
        Assert.Equal(["next"], _heard);
    }

    [Fact]
    public void A_throwing_callback_is_logged_and_stops_nobody()
    {
        _box.TweenLocalX(1, 0.1f)
            .OnStart(() => throw new InvalidOperationException("broken start"))
            .OnDone(() => throw new InvalidOperationException("broken end"));
        Tweens.Float(0, 1, 0.1f, _ => throw new InvalidOperationException("broken setter"));
        _box.TweenLocalY(1, 0.1f).OnDone(() => _heard.Add("fine"));

        _world.Run(0.2f);
        Assert.Equal(Vector2.One, new Vector2(_box.LocalPosition.X, _box.LocalPosition.Y));
        Assert.Equal(["fine"], _heard);
        // One error each from the start, the end and the setter. The setter counts once although
        // several frames fit into its 0.1 seconds.
        Assert.Equal(3, _world.Logged.Count(entry => entry.Level == LogLevel.Error));
    }

    [Fact]
    public void Tweens_together_add_up()
    {
        // Both write the same coordinate, yet each adds only its own change: 10 - 4 = 6. The first
        // share remains after its tween has ended at one second.
        _box.TweenLocalX(10, 1).Relative().Together();
        _box.TweenLocalX(-4, 2).Relative().Together();
        _world.Run(2);

        Assert.Equal(6, _box.LocalPosition.X, 3);
    }

    [Fact]
    public void A_steady_frame_of_tweens_allocates_nothing()
    {
        for (var i = 0; i < 100; i++)
        {
            _box.TweenLocalX(1, 1).Loops(-1, LoopKind.Yoyo);
            Tweens.Sequence().Append(_box.TweenScale(2, 0.1f)).Append(_box.PunchRotation(Vector3.One, 0.1f)).Loops(-1);
        }

        // The tweens are started outside the measured action, so only running them counts. The
        // sequences last 0.2 seconds and so also start over several times within it.
        Assert.Equal(0, Garbage.Of(() => _world.Run(1)));
    }

    [Fact]
    public void Starting_and_ending_tweens_allocates_nothing()
    {
        Assert.Equal(0, Garbage.Of(Live));

        void Live()
        {
            for (var i = 0; i < 50; i++)
            {
                _box.TweenLocalX(1, 0.1f).Ease(Ease.OutBack);
                _box.ShakePosition(Vector3.One, 0.1f);
                Tweens.Sequence().Append(_box.TweenScale(2, 0.05f)).Join(_box.TweenLocalAngles(Vector3.One, 0.05f));
            }

            // Outlasts the longest tween of 0.1 seconds, so that ending them is measured along
            // with starting them.
            _world.Run(0.2f);
        }
    }

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// Passes the engine's after-frame hook on to a delegate, so that a test can note when it
    /// comes; without a delegate it does nothing.
    /// </summary>
    private sealed class Watcher : Component
    {
        public Action? AfterFrame { get; set; }

        protected override void OnAfterFrame() => AfterFrame?.Invoke();
    }
}
