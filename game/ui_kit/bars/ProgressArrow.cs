namespace Game.UI;

/// <summary>An arrow that runs along a bar over and over again.</summary>
public sealed class ProgressArrow(UiRect rect)
{
    private readonly Vector3 _defaultLocalPosition = rect.LocalPosition;
    private Tween _motionTween;

    public void StartArrows()
    {
        var settings = GameConfig.Instance.UITweens.ProgressBarArrows;
        _motionTween.Kill();
        Loop(settings.MotionOffsetX, settings.MotionDuration, settings.MotionCurve);
    }

    /// <param name="xOffset">Where it turns back, in its parent's space.</param>
    public void StartArrows(float xOffset, float duration, Ease curve)
    {
        StopArrows();
        Loop(xOffset, duration, curve);
    }

    public void StopArrows()
    {
        _motionTween.Kill();
        rect.LocalPosition = _defaultLocalPosition;
    }

    private void Loop(float x, float seconds, Ease curve) => _motionTween = rect.TweenLocalX(x, seconds).Ease(curve).Loops(-1);
}
