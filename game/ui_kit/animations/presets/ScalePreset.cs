namespace Game.UI;

/// <summary>Builds paused tweens of the scale. The start scale is set at once, even if the tween is delayed.</summary>
public class ScalePreset : TimedPreset
{
    public Vector3 startScale { get; init; }

    public Vector3 targetScale { get; init; }

    public virtual Tween CreateTween(Transform transform, Action? onAnimationEndCallback = null) =>
        Scale(transform).After(Delay(transform.Object.World)).OnDone(onAnimationEndCallback).Pause();

    protected Tween Scale(Transform transform) => animationCurve.ApplyTo(transform.TweenScale(targetScale, Seconds(transform.Object.World), startScale));
}
