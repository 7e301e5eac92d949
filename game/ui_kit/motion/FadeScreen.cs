/*
 * Fades an image through one tween and ties the object's active state to it, so that a finished
 * fade-out leaves the object switched off.
 */
namespace Game.UI;

/// <summary>Dims what lies below it.</summary>
public sealed class FadeScreen : Component
{
    [Authored, FillsItself] private readonly Image _fadeImage = null!;

    private Tween _fadeTween;

    public void FadeIn(float value, float duration, Ease curve)
    {
        // Killing a fade-out also drops its callback, which would switch the object off under the
        // new fade.
        _fadeTween.Kill();
        _fadeTween = _fadeImage.TweenAlpha(value, duration).Ease(curve).OnStart(() => Object.SetActive(true));
    }

    public void FadeOut(float duration, Ease curve)
    {
        _fadeTween.Kill();
        _fadeTween = _fadeImage.TweenAlpha(0, duration).Ease(curve).OnDone(() => Object.SetActive(false));
    }

    /// <summary>Clear at once.</summary>
    public void ToDefault()
    {
        _fadeTween.Kill();
        _fadeImage.Alpha = 0;
        Object.SetActive(false);
    }
}
