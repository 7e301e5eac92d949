/*
 * Tests routines, which are iterators that yield Wait values and are driven by the world's steps.
 * Most tests start one on an Actor, step the world by hand and compare the notes collected in
 * _heard, whose order shows what ran and when. The handle returned by Run tells whether a routine
 * has ended. Further tests cover owners that go inactive, stopping, exceptions and objects that
 * return to a pool.
 */
using Engine;

namespace Tests.Time;

public sealed class RoutineTests : IDisposable
{
    private readonly TestWorld _world = new();
    private readonly List<string> _heard = [];
    private readonly Actor _actor;

    /// <summary>
    /// xUnit creates the class anew for each test, so every test gets its own world and actor.
    /// </summary>
    public RoutineTests() => _actor = _world.Spawn<Actor>();

    [Fact]
    public void The_first_stretch_runs_inside_the_call_and_a_wait_of_nothing_still_yields()
    {
        // Run itself drives the iterator to its first yield, so "a" is heard before any step.
        _actor.Run(Steps());
        Assert.Equal(["a"], _heard);

        _world.Step();
        Assert.Equal(["a", "b"], _heard);

        _world.Step();
        Assert.Equal(["a", "b", "c"], _heard);

        IEnumerator<Wait> Steps()
        {
            _heard.Add("a");
            // Even zero seconds costs one step, so "b" may not be heard together with "a".
            yield return Wait.Seconds(0);
            _heard.Add("b");
            yield return Wait.NextFrame;
            _heard.Add("c");
        }
    }

    /// <summary>
    /// At scale 0 both the scaled wait and the wait for a physics step must stay open, while the
    /// real one and the end of the frame pass.
    /// </summary>
    [Theory]
    [InlineData(1, true)]
    [InlineData(0, false)]
    public void Scaled_waits_stand_still_at_time_scale_0_and_real_ones_go_on(float scale, bool isScaledDone)
    {
        _world.World.Time.Scale = scale;
        var scaled = _actor.Run(Once(Wait.Seconds(0.5f)));
        var physics = _actor.Run(Once(Wait.PhysicsStep));
        var real = _actor.Run(Once(Wait.RealSeconds(0.5f)));
        var endOfFrame = _actor.Run(Once(Wait.EndOfFrame));

        // Stops one frame short of half a second to show that the real wait does not end early;
        // the step below completes it.
        _world.Run(0.5f - TestWorld.Frame);
        Assert.False(real.IsDone);

        _world.Step();
        Assert.Equal([isScaledDone, isScaledDone, true, true], [scaled.IsDone, physics.IsDone, real.IsDone, endOfFrame.IsDone]);
    }

    [Fact]
    public void An_endless_loop_of_end_of_frame_waits_runs_once_a_frame_between_all_other_work_and_the_picture()
    {
        _actor.Frame = () => _heard.Add("frame");
        _actor.AfterFrame = () => _heard.Add("after frame");
        _world.World.Draw = _ => _heard.Add("picture");
        _actor.Run(Loop());

        _world.Step();
        _world.Step();

        // Expected order within one step. The loop reached its first yield inside Run, so each
        // step brings exactly one "end".
        string[] frame = ["frame", "after frame", "end", "picture"];
        Assert.Equal([.. frame, .. frame], _heard);

        IEnumerator<Wait> Loop()
        {
            while (true)
            {
                // Asked for again during the end of a frame, this wait must count for the next
                // frame; if it were served at once, the step would never return.
                yield return Wait.EndOfFrame;
                _heard.Add("end");
            }
        }
    }

    [Fact]
    public void An_object_made_in_a_frame_is_served_at_the_end_of_that_frame()
    {
        _actor.Frame = () =>
        {
            // Cleared first, so that only one further actor is spawned.
            _actor.Frame = null;
            _world.Spawn<Actor>().Run(Once(Wait.EndOfFrame, () => _heard.Add("end")));
        };

        _world.Step();
        Assert.Equal(["end"], _heard);
    }

    [Fact]
    public void Switching_the_owner_off_ends_its_routines_for_good()
    {
        var isCleanedUp = false;
        // Run takes the iterator into its try block. That matters, because disposing an iterator
        // that has not entered the block would not run its finally.
        var routine = _actor.Run(Steps());

        _actor.Object.SetActive(false);
        Assert.True(routine.IsDone);
        // Checked before any step: the cleanup belongs to SetActive itself, not to a later frame.
        Assert.True(isCleanedUp);

        _actor.Object.SetActive(true);
        _world.Run(1);
        Assert.Empty(_heard);

        IEnumerator<Wait> Steps()
        {
            try
            {
                yield return Wait.NextFrame;
                _heard.Add("revived");
            }
            finally
            {
                isCleanedUp = true;
            }
        }
    }

    [Fact]
    public void An_inactive_or_destroyed_owner_starts_nothing_and_says_so()
    {
        _actor.Object.SetActive(false);
        // The caller still gets a handle, one that is already done, so it can be queried without a
        // null check.
        Assert.True(_actor.Run(Once(default, () => _heard.Add("ran"))).IsDone);

        _actor.Object.SetActive(true);
        _actor.DestroyNow();
        Assert.True(_actor.Run(Once(default, () => _heard.Add("ran"))).IsDone);

        // One warning for the inactive owner and one for the destroyed one, each naming the actor.
        Assert.Equal(2, _world.Logged.Count(entry => entry.Level == LogLevel.Warning && entry.Text.Contains("Actor")));
    }

    [Fact]
    public void Handles_stop_only_what_is_theirs()
    {
        var other = _world.Spawn<Actor>();
        var routine = _actor.Run(Once(Wait.NextFrame, () => _heard.Add("ran")));

        // A component cannot stop another's routine, and null is accepted, so "ran" must still be
        // heard.
        other.Stop(routine);
        other.Stop(null);
        _world.Step();
        Assert.Equal(["ran"], _heard);

        _actor.Stop(routine);

        // Declared before the call because StopsItself captures it. It is assigned only when Run
        // returns, so the routine must yield once before it uses the variable.
        Routine? self = null;
        self = _actor.Run(StopsItself());
        _world.Run(0.1f);
        Assert.True(self.IsDone);
        Assert.Equal(["ran", "stopped"], _heard);

        IEnumerator<Wait> StopsItself()
        {
            yield return Wait.NextFrame;
            // Stopping itself does not cut off the stretch that is running: "stopped" is still
            // noted, and the routine ends at the next yield.
            _actor.Stop(self);
            _heard.Add("stopped");
            yield return Wait.NextFrame;
            _heard.Add("went on");
        }
    }

    [Fact]
    public void A_throwing_routine_ends_alone_and_is_logged_with_its_owner()
    {
        var broken = _actor.Run(Once(Wait.NextFrame, () => throw new InvalidOperationException("no ammo")));
        // Here the condition throws while the wait is being tested, not the body of the iterator;
        // both must end only their own routine.
        var doubtful = _actor.Run(Once(Wait.Until(() => throw new InvalidOperationException("no idea"))));
        _actor.Run(Once(Wait.NextFrame, () => _heard.Add("fine")));

        _world.Step();

        Assert.True(broken.IsDone && doubtful.IsDone);
        Assert.Equal(["fine"], _heard);
        // The text includes the name of the iterator method, so renaming Once breaks this check.
        Assert.Equal(2, _world.Logged.Count(entry => entry.Level == LogLevel.Error && entry.Text.StartsWith("Actor/Actor, routine Once")));
    }

    [Fact]
    public void Waits_for_conditions_tweens_routines_and_tasks()
    {
        var isOpen = false;
        var work = new TaskCompletionSource();
        var tween = _actor.Transform.TweenScale(2, 0.2f);
        var first = _actor.Run(Once(Wait.Seconds(0.1f)));
        var second = _actor.Run(Once(Wait.Seconds(0.3f)));

        _actor.Run(Once(Wait.Until(() => isOpen), () => _heard.Add("open")));
        _actor.Run(Once(Wait.For(tween), () => _heard.Add("tween")));
        _actor.Run(Once(Wait.For(first, second), () => _heard.Add("both")));
        _actor.Run(Once(Wait.For(work.Task), () => _heard.Add("task")));

        // At 0.15 s only the first routine is over, which is not enough for the wait on both. At
        // 0.25 s the tween of 0.2 s has ended, and at 0.35 s the second routine of 0.3 s has too.
        _world.Run(0.15f);
        Assert.Empty(_heard);

        _world.Run(0.1f);
        Assert.Equal(["tween"], _heard);

        _world.Run(0.1f);
        Assert.Equal(["tween", "both"], _heard);

        // The condition and the task are met between steps, and their routines go on in the next
        // one, in the order they were started.
        isOpen = true;
        work.SetResult();
        _world.Step();
        Assert.Equal(["tween", "both", "open", "task"], _heard);
    }

    [Fact]
    public void What_is_tied_to_a_pooled_object_does_nothing_once_it_has_gone_home()
    {
        var pooled = new SceneObject(_world.World, "zombie");
        _world.World.Objects.Place(pooled);

        _actor.Run(Once(Wait.Seconds(0.1f), () => _heard.Add("late"))).TiedTo(pooled);
        _world.World.Tweens.Call(0.1f, () => _heard.Add("late too")).TiedTo(pooled);
        // Ends the use to which the two calls above are tied. The two below are tied to the same
        // object after that, and only they may run, though 0.2 s is long enough for all four.
        pooled.EndUse();

        _actor.Run(Once(Wait.Seconds(0.1f), () => _heard.Add("new life"))).TiedTo(pooled);
        _world.World.Tweens.Call(0.1f, () => _heard.Add("new life too")).TiedTo(pooled);
        _world.Run(0.2f);

        Assert.Equal(["new life", "new life too"], _heard);
    }

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// Waits once, then calls the action if there is one; without it, only the handle's IsDone is
    /// of interest.
    /// </summary>
    private static IEnumerator<Wait> Once(Wait wait, Action? then = null)
    {
        yield return wait;
        then?.Invoke();
    }

    /// <summary>
    /// Lets each test plug its own code into the frame hooks; a hook left null does nothing.
    /// </summary>
    private sealed class Actor : Component
    {
        public Action? Frame { get; set; }

        public Action? AfterFrame { get; set; }

        protected override void OnFrame() => Frame?.Invoke();

        protected override void OnAfterFrame() => AfterFrame?.Invoke();
    }
}
