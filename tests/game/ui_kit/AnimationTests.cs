/*
 * Checks the animations with which UI objects are shown, hidden, moved and looped. Each test
 * builds a small object tree from JSON in a KitWorld, calls SetActiveWithAnimation or
 * SetInactiveWithAnimation, or lets an auto starter do it, and advances time in chosen portions.
 * It then compares callbacks, visibility and the animated values. The portions are fitted to the
 * delays and durations in the JSON, so one cannot be changed without the other.
 */
using System.Numerics;
using Engine;
using Game.UI;

namespace Tests.UiKit;

public sealed class AnimationTests
{
    /// <summary>
    /// Hiding takes as long as its longest animation, the rotation of 0.5 seconds.
    /// </summary>
    private const string Panel =
        """
        {
          "active": false, "rect": {}, "CanvasGroup": {},
          "SimpleAnimationOnEnableHelper": {}, "OnEnableCanvasGroupFadeAnimation": {},
          "SimpleAnimationOnDisableHelper": {}, "OnDisableCanvasGroupFadeAnimation": {},
          "OnDisableRotateAnimation": { "settings": { "offset": [0, 0, 30], "animateType": "ToValue", "animationTime": 0.5 } },
        }
        """;

    [Fact]
    public void An_object_is_hidden_once_by_the_last_call_when_its_longest_animation_ends()
    {
        using var kit = new KitWorld(Panel);
        var calls = new List<string>();
        kit.Root.SetActiveWithAnimation(() => calls.Add("shown"));
        kit.Run(0.4f);
        kit.Root.SetInactiveWithAnimation(() => calls.Add("first"));
        // A second call while hiding is under way replaces the callback of the first, which is
        // then never called.
        kit.Root.SetInactiveWithAnimation(() => calls.Add("second"));
        kit.Run(0.4f);
        // 0.4 of 0.5 seconds have passed, so the object must still be there.
        Assert.True(kit.Root.IsActive);

        kit.Run(0.2f);
        Assert.Equal(["shown", "second"], calls);
        // The rotation has turned the object towards 30 degrees; once hidden, it is back at its
        // old angle, ready to be shown again.
        Assert.Equal((false, Vector3.Zero), (kit.Root.IsActive, kit.Root.Transform.LocalAngles));
    }

    [Fact]
    public void Showing_interrupts_hiding_and_switching_off_completes_silently()
    {
        using var kit = new KitWorld(Panel);
        var calls = 0;
        kit.Root.SetActive(true);
        kit.Root.SetInactiveWithAnimation(() => calls++);
        kit.Run(0.1f);
        kit.Root.SetActiveWithAnimation();
        kit.Run(1);
        // The interrupted hiding neither switches the object off later nor calls back, and the
        // half-faded alpha has returned to 1.
        Assert.Equal((true, 1, 0), (kit.Root.IsActive, kit.Root.Get<CanvasGroup>()!.Alpha, calls));

        kit.Root.SetActiveWithAnimation(() => calls++);
        // A plain SetActive drops the callback that is still waiting.
        kit.Root.SetActive(false);
        kit.Run(1);
        Assert.Equal(0, calls);
    }

    [Fact]
    public void A_parent_waits_for_all_its_children_even_if_the_first_has_nothing_to_play()
    {
        using var kit = new KitWorld("""
            {
              "active": false, "SimpleAnimationOnEnableHelper": {},
              "children": [
                { "SimpleAnimationOnEnableHelper": {} },
                { "name": "Late", "SimpleAnimationOnEnableHelper": {}, "OnEnableScaleAnimation": { "settings": { "targetScale": [1, 1, 1], "delayTime": 0.5 } } },
                { "name": "Plain" },
              ],
            }
            """);
        var calls = 0;
        kit.Root.SetActiveWithAnimation(() => calls++);
        kit.Run(0.4f);
        // The first child has no animation and is done at once, which must not complete the
        // parent. Late is held at its start scale of zero during its delay.
        Assert.Equal((0, Vector3.Zero), (calls, kit.Root.Find("Late")!.Transform.LocalScale));
        kit.Run(0.5f);
        Assert.Equal(1, calls);

        kit.Root.Find("Plain")!.SetInactiveWithAnimation(() => calls++);
        // Without a helper for hiding, the object vanishes and calls back at once, with a warning.
        // Single also demands that nothing else was logged.
        Assert.Equal((2, false, LogLevel.Warning), (calls, kit.Root.Find("Plain")!.IsActive, kit.Logged.Single().Level));
    }

    /// <summary>
    /// The object rests at 10 and the offset of 100 puts its start at 110. Only an anchored move
    /// with OnDelayEnd stays at rest during the delay; a local one goes to its start at once in
    /// both settings.
    /// </summary>
    [Theory]
    [InlineData("Local", "OnAnimationStart", 110)]
    [InlineData("Local", "OnDelayEnd", 110)]
    [InlineData("Anchored", "OnAnimationStart", 110)]
    [InlineData("Anchored", "OnDelayEnd", 10)]
    public void A_move_that_starts_by_itself_waits_out_its_delay_and_ends_at_rest(string space, string start, float waitingAt)
    {
        using var kit = new KitWorld($$"""
            {
              "rect": { "at": [0, 10] }, "OnEnableAutoStarter": {}, "SimpleAnimationOnEnableHelper": {},
              "OnEnableMoveAnimation": { "settings": { "offset": [0, 100, 0], "delayTime": 1, "moveType": "{{space}}", "setStartValues": "{{start}}" } },
            }
            """);
        kit.Run(0.5f);
        Assert.Equal(waitingAt, kit.Root.Transform.LocalPosition.Y);
        kit.Run(0.65f);
        // 0.15 seconds after the delay of 1 the move is half way between 110 and 10.
        Assert.Equal(60, kit.Root.Transform.LocalPosition.Y, 1f);
        kit.Run(0.2f);
        Assert.Equal(10, kit.Root.Transform.LocalPosition.Y);
    }

    [Fact]
    public void A_loop_waits_its_delay_once_and_a_restarted_punch_leaves_nothing_behind()
    {
        using var kit = new KitWorld("""
            {
              "rect": {}, "CanvasGroup": {}, "SimpleAnimationOnEnableHelper": {}, "SimpleAnimationLoopHelper": {},
              "OnEnablePunchAnimation": { "settings": { "isPunchScaleEnabled": true } },
              "LoopCanvasGroupFadeAnimation": { "settings": { "startAlpha": 1, "delayTime": 0.5, "animationTime": 0.25, "delayBetweenLoop": 0.5 } },
            }
            """);
        kit.Root.SetActiveWithAnimation();
        kit.Run(0.05f);
        // Restarted in the middle of the punch, when the scale is not 1. Taking that scale for the
        // resting one would leave the object deformed.
        kit.Root.SetActiveWithAnimation();

        // Select is lazy: time passes only when ToList runs below. Enumerating twice would advance
        // the world twice.
        var alphas = Enumerable.Range(0, 8).Select(_ =>
        {
            kit.Run(0.25f);
            return MathF.Round(kit.Root.Get<CanvasGroup>()!.Alpha, 2);
        });

        // Counted from the second call: 0.5 seconds of delay, 0.25 down to 0, 0.25 back to 1, then
        // 0.5 of pause. The zeros therefore come at 0.75 and 1.75; repeating the first delay as
        // well would push the second one back.
        Assert.Equal([1, 1, 0, 1, 1, 1, 0, 1], alphas.ToList());
        Assert.Equal(Vector3.One, kit.Root.Transform.LocalScale);
    }
}
