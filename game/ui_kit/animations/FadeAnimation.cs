/*
 * Does for a single graphic what CanvasGroupFadeAnimation does for a group, but leaves touches
 * alone. The preset builds the tween, and the base class plays it.
 */
namespace Game.UI;

/// <summary>Fades the graphic on its object. A loop begins at the alpha that it finds.</summary>
public abstract class FadeAnimation<THelper>(FadePreset settings) : SimpleAnimationBase<THelper> where THelper : SimpleAnimationHelper<THelper>
{
    [Authored] private readonly FadePreset settings = settings;
    [Authored, FillsItself] private readonly Graphic workGraphic = null!;

    protected override Tween CreateTween(Action? onEnd)
    {
        // Set before the tween's delay, so a graphic that fades in is already at its start alpha
        // while it waits.
        if (settings is not ILoopPreset)
            workGraphic.Alpha = settings.startAlpha;

        return settings.CreateTween(workGraphic, onEnd);
    }
}

public sealed class OnEnableFadeAnimation() : FadeAnimation<SimpleAnimationOnEnableHelper>(new FadePreset { targetAlpha = 1 });

/// <summary>
/// The target alpha keeps its default of 0, so this goes from 1 to 0 unless authored otherwise.
/// </summary>
public sealed class OnDisableFadeAnimation() : FadeAnimation<SimpleAnimationOnDisableHelper>(new FadePreset { startAlpha = 1 });

public sealed class LoopFadeAnimation() : FadeAnimation<SimpleAnimationLoopHelper>(new LoopFadePreset());
