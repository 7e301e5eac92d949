/*
 * Checks what value a tween or sequence leaves behind and which callbacks it still makes when it
 * is killed, completed, completed silently or paused. Most tests start the tween built by Count,
 * which runs from 0 to 1 in one second and notes its callbacks in a shared list. They let some
 * time pass, clear the list so that only later calls count, stop the tween and compare the value
 * and the list. Further time then shows that nothing follows.
 */
using Engine;

namespace Tests.Tweens;

/// <summary>The ways to stop a tween, each with its own promise about the value and the callbacks.</summary>
public sealed class StoppingTests : IDisposable
{
    private readonly TestWorld _world = new();
    private readonly List<string> _heard = [];
    private float _value;

    /// <summary>
    /// Written with its namespace because Tweens alone would mean the namespace Tests.Tweens here.
    /// </summary>
    private Engine.Tweens Tweens => _world.World.Tweens;

    [Fact]
    public void Kill_leaves_the_value_and_calls_nobody()
    {
        var tween = Count().Loops(3);
        _world.Run(0.5f);
        _heard.Clear();

        tween.Kill();
        _world.Run(5);
        Assert.Equal(0.5f, _value, 3);
        Assert.Empty(_heard);
        Assert.False(tween.IsAlive());
    }

    [Fact]
    public void Complete_jumps_to_the_end_with_a_last_update_and_each_end_callback_once()
    {
        var tween = Count().Loops(3);
        _world.Run(0.5f);
        _heard.Clear();

        tween.Complete();
        Assert.Equal(1, _value);
        // Two and a half passes are still to come, yet "loop" is heard once: completing goes
        // straight to the end instead of playing the passes.
        Assert.Equal(["update", "loop", "done"], _heard);

        // The handle's tween has ended, so a second call changes nothing and the list keeps its
        // three entries.
        tween.Complete();
        _world.Run(5);
        Assert.Equal(3, _heard.Count);
    }

    [Fact]
    public void Complete_works_before_the_first_update_and_during_the_delay()
    {
        Count().Complete();
        // No frame has passed, so the start callback is made up for within the call, before the
        // update.
        Assert.Equal(["start", "update", "loop", "done"], _heard);
        Assert.Equal(1, _value);

        // Put back to 0 so that the 1 below can come only from the delayed tween, which is
        // completed with one second of its delay left.
        _value = 0;
        var delayed = Count().After(2);
        _world.Run(1);
        delayed.Complete();
        Assert.Equal(1, _value);
    }

    [Theory]
    [InlineData(LoopKind.Restart, 0.5f, 1)]
    [InlineData(LoopKind.Restart, 1.5f, 1)]
    [InlineData(LoopKind.Yoyo, 0.5f, 0)]
    [InlineData(LoopKind.Yoyo, 1.5f, 0)]
    [InlineData(LoopKind.Yoyo, 2.5f, 0)]
    public void Completing_an_endless_loop_gives_the_end_of_a_full_cycle_silently(LoopKind kind, float after, float pose)
    {
        // An endless tween has no last pass, so the pose is that of a full cycle: 1 for a restart
        // and 0 for a yoyo, which ends where it began. At 2.5 seconds the yoyo is on its way up
        // and still lands on 0.
        var tween = Count().Loops(-1, kind);
        _world.Run(after);
        _heard.Clear();

        tween.Complete();
        _world.Run(1);
        Assert.Equal(pose, _value);
        Assert.Empty(_heard);
    }

    [Fact]
    public void Completing_silently_jumps_to_the_end_and_calls_nobody()
    {
        var single = Count();
        _world.Run(0.5f);
        _heard.Clear();
        single.CompleteSilently();
        Assert.Equal(1, _value);

        // Presets write practically endless loops this way; completing them must not play them all.
        var looping = Tweens.Sequence().Append(Tweens.Sequence().Append(Count()).Loops(int.MaxValue));
        // With int.MaxValue passes of one second, playing them one by one would practically not
        // return, so the end has to be worked out directly.
        looping.CompleteSilently();
        Assert.Empty(_heard);
        Assert.Equal(1, _value);
    }

    [Fact]
    public void Completing_a_sequence_calls_each_end_that_is_still_to_come_in_order()
    {
        var sequence = Tweens.Sequence()
            .Append(Named("first"))
            .Call(() => _heard.Add("between"))
            .Append(Named("second"))
            .Append(Tweens.Sequence().Append(Named("inner")).Loops(5, LoopKind.Yoyo))
            .OnDone(() => _heard.Add("whole"));
        _world.Run(1.5f);
        Assert.Equal(["first", "between"], _heard);

        // At 1.5 seconds "first" and "between" have passed and aren't repeated. The inner sequence
        // has five passes to go, but "inner" is called once.
        sequence.Complete();
        Assert.Equal(["first", "between", "second", "inner", "whole"], _heard);

        Tween Named(string name) => Tweens.Float(0, 1, 1, value => _value = value).OnDone(() => _heard.Add(name));
    }

    [Fact]
    public void An_update_may_complete_its_own_tween()
    {
        Tween self = default;
        // Callbacks add up, so the one from Count notes "update" before this one completes the
        // tween. Completing makes a last update, which is the second entry and runs this callback
        // again; that nested call must do nothing, or it would recurse without end.
        self = Count().OnUpdate(() => self.Complete());
        _world.Run(1);

        Assert.Equal(1, _value);
        Assert.Equal(["start", "update", "update", "loop", "done"], _heard);
    }

    [Fact]
    public void A_paused_tween_stays_until_it_is_continued()
    {
        // Paused before its first frame, the tween doesn't even report its start.
        var tween = Count().Pause();
        _world.Run(1);
        Assert.Empty(_heard);

        tween.Continue();
        _world.Run(0.5f);
        tween.Pause();
        _world.Run(1);
        // The second spent paused isn't caught up afterwards: the value stays at 0.5 and needs
        // another half second to reach 1.
        Assert.Equal(0.5f, _value, 3);

        tween.Continue();
        _world.Run(0.5f);
        Assert.Equal(1, _value);
        Assert.False(tween.IsAlive());
    }

    [Fact]
    public void All_tweens_of_one_target_can_be_stopped_either_way()
    {
        var target = new object();
        Count().On(target);
        Count().On(target);
        var other = Count();
        _world.Run(0.5f);

        // The target picks out the two tweens tied to it by On; the third has none and runs on.
        Tweens.Complete(target);
        Assert.Equal(2, _heard.Count(call => call == "done"));
        Assert.True(other.IsAlive());

        var killed = Count().On(target);
        Tweens.Kill(target);
        Assert.False(killed.IsAlive());
        // Still two, since killing by target makes no end callback, whereas completing by target
        // made one for each tween.
        Assert.Equal(2, _heard.Count(call => call == "done"));
    }

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// With a linear ease over one second from 0 to 1, the value equals the seconds played, which
    /// is why tests can compare it with the time they let pass. The callbacks set here stay when a
    /// test adds its own.
    /// </summary>
    private Tween Count() => Tweens.Float(0, 1, 1, value => _value = value)
        .Ease(Ease.Linear)
        .OnStart(() => _heard.Add("start"))
        .OnUpdate(() => _heard.Add("update"))
        .OnLoop(() => _heard.Add("loop"))
        .OnDone(() => _heard.Add("done"));
}
