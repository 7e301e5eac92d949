/*
 * Leaves start and end scale to the preset. Unlike OffsetAnimation it keeps no rest pose, and
 * unlike the fades it sets no start value before it asks for the tween.
 */
namespace Game.UI;

public abstract class ScaleAnimation<THelper>(ScalePreset settings) : SimpleAnimationBase<THelper> where THelper : SimpleAnimationHelper<THelper>
{
    [Authored] private readonly ScalePreset settings = settings;

    protected override Tween CreateTween(Action? onEnd) => settings.CreateTween(Transform, onEnd);
}

public sealed class OnEnableScaleAnimation() : ScaleAnimation<SimpleAnimationOnEnableHelper>(new ScalePreset());

public sealed class OnDisableScaleAnimation() : ScaleAnimation<SimpleAnimationOnDisableHelper>(new ScalePreset());

public sealed class LoopScaleAnimation() : ScaleAnimation<SimpleAnimationLoopHelper>(new LoopScalePreset());
