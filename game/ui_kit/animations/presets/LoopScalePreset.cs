/*
 * Loops the inherited scale tween. The delay is waited once, and the callback runs after the last
 * cycle, not after each.
 */
namespace Game.UI;

public sealed class LoopScalePreset : ScalePreset, ILoopPreset
{
    public int loopCount { get; init; } = -1;

    public LoopKind loopType { get; init; }

    public FloatRange delayBetweenLoop { get; init; }

    public override Tween CreateTween(Transform transform, Action? onAnimationEndCallback = null) =>
        this.Repeat(transform.Object.World, Scale(transform), Delay(transform.Object.World), onAnimationEndCallback);
}
