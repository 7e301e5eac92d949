namespace Game.UI;

/// <summary>Repeats a shake, after the longest of its parts' delays.</summary>
public sealed class LoopShakePreset : ShakePreset, ILoopPreset
{
    public int loopCount { get; init; } = -1;

    public LoopKind loopType { get; init; }

    public FloatRange delayBetweenLoop { get; init; }

    public override Tween CreateTween(Transform transform, Action? onAnimationEndCallback = null) =>
        this.Repeat(transform.Object.World, Build(transform, isDelayed: false), LongestDelay(transform), onAnimationEndCallback);
}
