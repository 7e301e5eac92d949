/*
 * Loops the inherited rotation through Repeat.
 */
namespace Game.UI;

public sealed class LoopRotatePreset : RotatePreset, ILoopPreset
{
    public int loopCount { get; init; } = -1;

    public LoopKind loopType { get; init; }

    public FloatRange delayBetweenLoop { get; init; }

    /// <summary>
    /// Build gets no delay and no callback: Repeat waits the delay once, and runs the ending after
    /// the last cycle.
    /// </summary>
    public override Tween CreateTween(Transform transform, Vector3 rest, Action? onAnimationEndCallback = null) => this.Repeat(
        transform.Object.World, Build(transform, rest, 0, null), Delay(transform.Object.World), Ending(transform, rest, onAnimationEndCallback));
}
