/*
 * Exercises tween sequences against a world whose clock the tests advance by hand. One box, placed
 * in the world by the constructor, is what the members move, and callbacks write words to a shared
 * list, so the order of that list is the order of the calls. A test builds a sequence, lets time
 * pass with Run, or with Step for a single frame of chosen length, and compares the pose or the
 * list. The expected numbers count from position zero and scale one.
 */
using System.Numerics;
using Engine;

namespace Tests.Tweens;

public sealed class SequenceTests : IDisposable
{
    private readonly TestWorld _world = new();
    private readonly List<string> _heard = [];
    private readonly Transform _box;

    public SequenceTests()
    {
        var box = new SceneObject(_world.World, "box");
        _world.World.Objects.Place(box);
        _box = box.Transform;
    }

    /// <summary>
    /// The type needs its full name: inside this namespace the bare word Tweens would find the
    /// namespace Tests.Tweens before the imported class.
    /// </summary>
    private Engine.Tweens Tweens => _world.World.Tweens;

    [Fact]
    public void Members_follow_one_another_join_and_keep_their_delays_and_callbacks()
    {
        // In seconds, x runs 0 to 1, y 0.25 to 0.75 because the delay counts from the start of the
        // member it joins, the scale 0.5 to 1.5, and z 2 to 3 after the wait. So y ends before x,
        // although x was added first.
        Tweens.Sequence()
            .Append(_box.TweenLocalX(1, 1).Ease(Ease.Linear).OnDone(() => _heard.Add("x")))
            .Join(_box.TweenLocalY(1, 0.5f).After(0.25f).Ease(Ease.Linear).OnDone(() => _heard.Add("y")))
            .Wait(1)
            .Append(_box.TweenLocalZ(1, 1).Ease(Ease.Linear).OnStart(() => _heard.Add("z starts")))
            .Insert(0.5, _box.TweenScale(3, 1).Ease(Ease.Linear))
            .OnDone(() => _heard.Add("done"));

        _world.Run(0.5f);
        Assert.Equal(new Vector3(0.5f, 0.5f, 0), Round(_box.LocalPosition));
        _world.Run(0.5f);
        // One second in, the scale is halfway from 1 to 3, which shows that Insert takes a time
        // within the sequence and doesn't push the later members back.
        Assert.Equal(new Vector3(2), Round(_box.LocalScale));
        _world.Run(1.5f);
        Assert.Equal(new Vector3(1, 1, 0.5f), Round(_box.LocalPosition));
        _world.Run(0.5f);
        Assert.Equal(["y", "x", "z starts", "done"], _heard);
    }

    [Fact]
    public void A_long_frame_plays_every_passed_callback_in_order_and_every_pass()
    {
        Tweens.Sequence()
            .CallAt(0, () => _heard.Add("a"))
            .Append(Tweens.Float(0, 1, 0.02f, _ => { }).OnDone(() => _heard.Add("b")))
            .Call(() => _heard.Add("c"))
            .Loops(3);

        // A pass lasts 0.02 seconds, so all three fit into this one frame of 0.1 and none of their
        // callbacks may be skipped or merged.
        _world.Step(0.1f);
        Assert.Equal(["a", "b", "c", "a", "b", "c", "a", "b", "c"], _heard);
    }

    [Fact]
    public void A_callback_at_the_start_comes_with_each_pass_that_sets_out_from_there()
    {
        // A pass takes one second. Going forward it calls "sweep" at 0 and "middle" at 0.5, going
        // back just "middle", so 3.5 seconds hold two rounds of three calls.
        Breathe().Loops(-1, LoopKind.Yoyo);
        _world.Run(3.5f);
        Assert.Equal(["sweep", "middle", "middle", "sweep", "middle", "middle"], _heard);

        Tweens.Kill(this);
        _heard.Clear();
        Breathe().Loops(2, LoopKind.Yoyo).OnDone(() => _heard.Add("done"));
        _world.Run(2);
        // The way back ends at the start, but no pass sets out from there again, so "sweep" isn't
        // called a second time.
        Assert.Equal(["sweep", "middle", "middle", "done"], _heard);

        Sequence Breathe() => Tweens.Sequence()
            .CallAt(0, () => _heard.Add("sweep"))
            .Wait(0.5f)
            .Call(() => _heard.Add("middle"))
            .Append(_box.TweenScale(2, 0.5f))
            .On(this);
    }

    [Fact]
    public void Restarting_puts_every_member_back_and_a_wait_inside_repeats()
    {
        // After one second of delay a pass takes three: x, y, then the wait. The delay is spent
        // once, so the second pass begins at 4 seconds and not at 5.
        Tweens.Sequence()
            .Append(_box.TweenLocalX(1, 1).Ease(Ease.Linear))
            .Append(_box.TweenLocalY(1, 1).Ease(Ease.Linear))
            .Wait(1)
            .After(1)
            .Loops(-1);

        _world.Run(3.5f);
        Assert.Equal(new Vector3(1, 1, 0), _box.LocalPosition);
        _world.Run(1);
        // At 4.5 seconds x is half done again and y is back at 0, although its own turn in this
        // pass hasn't come yet.
        Assert.Equal(new Vector3(0.5f, 0, 0), Round(_box.LocalPosition));
        _world.Run(1);
        Assert.Equal(new Vector3(1, 0.5f, 0), Round(_box.LocalPosition));
    }

    [Fact]
    public void A_yoyo_plays_all_members_back_and_incremental_passes_add_up()
    {
        Steps().Loops(2, LoopKind.Yoyo);
        _world.Run(2.5f);
        // Half a second into the way back the last member is undone first: y is at 0.5 while x
        // still stands at 1.
        Assert.Equal(new Vector3(1, 0.5f, 0), Round(_box.LocalPosition));
        _world.Run(1.5f);
        Assert.Equal(Vector3.Zero, _box.LocalPosition);

        // This starts from zero because the yoyo has returned there. At 2.5 seconds the second
        // pass adds 0.5 to the 1 that x gained in the first.
        Steps().Loops(3, LoopKind.Incremental);
        _world.Run(2.5f);
        Assert.Equal(new Vector3(1.5f, 1, 0), Round(_box.LocalPosition));
        _world.Run(3.5f);
        Assert.Equal(new Vector3(3, 3, 0), _box.LocalPosition);

        Sequence Steps() => Tweens.Sequence()
            .Append(_box.TweenLocalX(1, 1).Ease(Ease.Linear))
            .Append(_box.TweenLocalY(1, 1).Ease(Ease.Linear));
    }

    [Fact]
    public void An_ease_over_the_whole_bends_the_time_of_all_members()
    {
        // The sequence lasts two seconds with its wait. Halfway, InQuad gives 0.5 * 0.5 = 0.25 of
        // them, so x has had half a second of its one and stands at 2.
        Tweens.Sequence().Append(_box.TweenLocalX(4, 1).Ease(Ease.Linear)).Wait(1).Ease(Ease.InQuad);

        _world.Run(1);
        Assert.Equal(2, _box.LocalPosition.X, 3);
    }

    [Fact]
    public void Killing_a_sequence_from_within_stops_all_that_would_follow()
    {
        // Assigned beforehand so that the lambda may capture the variable; when the callback runs,
        // it holds the real handle.
        Sequence sequence = default;
        sequence = Tweens.Sequence()
            .Append(_box.TweenLocalX(1, 0.02f).OnUpdate(() => sequence.Kill()).OnDone(() => _heard.Add("member")))
            .Call(() => _heard.Add("call"))
            .OnDone(() => _heard.Add("done"));

        // The frame is longer than the member, so its end, the call and the end of the sequence
        // would all fall into the very frame in which the update kills it.
        _world.Step(0.05f);
        _world.Run(1);
        Assert.Empty(_heard);
    }

    [Fact]
    public void A_sequence_killed_by_its_last_member_has_no_further_pass()
    {
        // The kill comes at the end of the first of two passes, before the sequence reports its
        // loop, so not even that callback is heard.
        Sequence sequence = default;
        sequence = Tweens.Sequence()
            .Append(_box.TweenLocalX(1, 0.1f).OnDone(() => sequence.Kill()))
            .Loops(2)
            .OnLoop(() => _heard.Add("loop"));

        _world.Run(1);
        Assert.Empty(_heard);
    }

    [Fact]
    public void An_endless_member_is_played_practically_for_ever()
    {
        var sequence = Tweens.Sequence().Append(_box.TweenLocalX(1, 1).Loops(-1, LoopKind.Yoyo)).Call(() => _heard.Add("never"));
        _world.Run(10);

        Assert.True(sequence.IsAlive());
        Assert.Empty(_heard);
    }

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// Time adds up from many small frames, so values in mid-course are compared to three decimals.
    /// Ends are compared unrounded where the exact value is promised.
    /// </summary>
    private static Vector3 Round(Vector3 value) => new(MathF.Round(value.X, 3), MathF.Round(value.Y, 3), MathF.Round(value.Z, 3));
}
