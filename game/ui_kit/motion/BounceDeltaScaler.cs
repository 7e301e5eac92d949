/*
 * Tweens one rectangle's width through a single handle, which each request kills first, so the
 * last request wins.
 */
namespace Game.UI;

/// <summary>Changes the width of something, with or without a bounce.</summary>
public sealed class BounceDeltaScaler(UiRect _rect)
{
    /// <summary>
    /// Read when the object is built, so build it while the rectangle still has its resting size.
    /// </summary>
    private readonly Vector2 _defaultDeltaSize = _rect.SizeOffset;
    private Tween scaling;

    private static BounceDeltaScaleBlock Settings => GameConfig.Instance.UITweens.BounceDeltaScale;

    public void BounceWidth(float fromWidth, float toWidth)
    {
        scaling.Kill();
        scaling = _rect.TweenWidth(toWidth, Settings.BounceDuration, fromWidth).Ease(Settings.BounceCurve);
    }

    public void SetWidth(float toWidth, Action? onComplete)
    {
        scaling.Kill();
        scaling = _rect.TweenWidth(toWidth, Settings.SetDuration).Ease(Settings.SetCurve).OnDone(onComplete);
    }

    /// <summary>Keeps the present width, without calling back.</summary>
    public void Halt() => scaling.Kill();

    /// <summary>
    /// Unlike Halt, this also takes back the width reached so far.
    /// </summary>
    public void Stop()
    {
        scaling.Kill();
        _rect.SizeOffset = _defaultDeltaSize;
    }
}
