/*
 * Puts the canvas group at its start alpha, then lets the preset build the tween that
 * SimpleAnimationBase plays. The helper type of each subclass decides whether showing, hiding or
 * looping sets it off.
 */
namespace Game.UI;

/// <summary>Fades the canvas group on its object. A loop begins at the alpha that it finds.</summary>
public abstract class CanvasGroupFadeAnimation<THelper>(FadePreset settings) : SimpleAnimationBase<THelper> where THelper : SimpleAnimationHelper<THelper>
{
    [Authored] private readonly FadePreset settings = settings;
    [Authored, FillsItself] private readonly CanvasGroup workGroup = null!;

    protected override Tween CreateTween(Action? onEnd)
    {
        // The preset tweens from whatever alpha is present, so without this a replay would begin
        // where the last one ended.
        if (settings is not ILoopPreset)
            workGroup.Alpha = settings.startAlpha;

        return settings.CreateTween(workGroup, onEnd);
    }
}

public sealed class OnEnableCanvasGroupFadeAnimation() : CanvasGroupFadeAnimation<SimpleAnimationOnEnableHelper>(new FadePreset { targetAlpha = 1 });

public sealed class OnDisableCanvasGroupFadeAnimation() : CanvasGroupFadeAnimation<SimpleAnimationOnDisableHelper>(new FadePreset { startAlpha = 1 });

public sealed class LoopCanvasGroupFadeAnimation() : CanvasGroupFadeAnimation<SimpleAnimationLoopHelper>(new LoopFadePreset());
