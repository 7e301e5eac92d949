namespace Game.UI;

/// <summary>Builds paused fades from the present alpha to <see cref="targetAlpha"/>.</summary>
public class FadePreset : TimedPreset
{
    public float startAlpha { get; init; }

    public float targetAlpha { get; init; }

    public virtual Tween CreateTween(Graphic graphic, Action? onAnimationEndCallback = null) =>
        Fade(graphic, targetAlpha).After(Delay(graphic.World)).OnDone(onAnimationEndCallback).Pause();

    /// <summary>The group blocks touches from the start of the fade, and is interactable from its end.</summary>
    public virtual Tween CreateTween(CanvasGroup canvasGroup, Action? onAnimationEndCallback = null) =>
        FadeToTarget(canvasGroup, onAnimationEndCallback).After(Delay(canvasGroup.World)).Pause();

    protected Tween Fade(Graphic graphic, float alpha) => animationCurve.ApplyTo(graphic.TweenAlpha(alpha, Seconds(graphic.World)));

    protected Tween Fade(CanvasGroup group, float alpha) => animationCurve.ApplyTo(group.TweenAlpha(alpha, Seconds(group.World)));

    protected Tween FadeToTarget(CanvasGroup group, Action? onEnd) => Fade(group, targetAlpha)
        .OnStart(() => group.BlocksTouches = true)
        .OnDone(() =>
        {
            group.Interactable = true;
            onEnd?.Invoke();
        });
}
