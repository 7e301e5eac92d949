/*
 * Joins two fades into one cycle and lets Repeat loop it.
 */
namespace Game.UI;

/// <summary>Fades to the target alpha and back to the start alpha, and calls back after each cycle.</summary>
public sealed class LoopFadePreset : FadePreset, ILoopPreset
{
    public int loopCount { get; init; } = -1;

    public LoopKind loopType { get; init; }

    public FloatRange delayBetweenLoop { get; init; }

    /// <summary>
    /// The callback sits on the fade back, inside the cycle.
    /// </summary>
    public override Tween CreateTween(Graphic graphic, Action? onAnimationEndCallback = null) =>
        Loop(graphic.World, Fade(graphic, targetAlpha), Fade(graphic, startAlpha).OnDone(onAnimationEndCallback));

    /// <summary>
    /// Passing null keeps the callback from also running halfway, when the group reaches the target
    /// alpha.
    /// </summary>
    public override Tween CreateTween(CanvasGroup canvasGroup, Action? onAnimationEndCallback = null) =>
        Loop(canvasGroup.World, FadeToTarget(canvasGroup, null), Fade(canvasGroup, startAlpha).OnDone(onAnimationEndCallback));

    /// <summary>
    /// The last argument is null because an end callback here would add one more call after the
    /// final cycle.
    /// </summary>
    private Tween Loop(World world, Tween there, Tween back) =>
        this.Repeat(world, world.Tweens.Sequence().Append(there).Append(back), Delay(world), null);
}
