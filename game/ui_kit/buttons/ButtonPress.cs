/*
 * Drives the button's scale through a single tween, which each method ends before it sets a new
 * course.
 */
namespace Game.UI;

/// <summary>Squeezes a button while it is held, also in a paused game.</summary>
public sealed class ButtonPress(UiRect button)
{
    private const float ReleaseSeconds = 0.1f;

    /// <summary>
    /// Read once, at construction, so the button must have its resting scale by then.
    /// </summary>
    private readonly Vector3 _defautScale = button.LocalScale;
    private Tween _press;

    public void PressIn()
    {
        var settings = GameConfig.Instance.UITweens.ButtonPress;
        _press.Complete();
        _press = button.TweenScale(_defautScale * settings.PressScale, settings.PressDuration).Ease(settings.PressCurve).Real();
    }

    public void PressOut()
    {
        _press.Kill();
        _press = button.TweenScale(_defautScale, ReleaseSeconds).Real();
    }

    /// <summary>
    /// BaseButton calls this when it is disabled, so that a button hidden while held does not stay
    /// squeezed.
    /// </summary>
    public void Stop()
    {
        _press.Kill();
        button.LocalScale = _defautScale;
    }
}
