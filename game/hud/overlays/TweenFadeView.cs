/*
 * Drives the alpha of one image, where 1 covers the picture and 0 leaves it open. All four
 * handlers kill the running tween first, so only the latest request moves the alpha.
 */
namespace Game.UI;

/// <summary>Fades one picture from whatever it shows at the moment. A new request cancels the last one with its callback.</summary>
public sealed class TweenFadeView : FadeView
{
    [Authored, FillsItself] private readonly Image _fadeImage = null!;

    private Tween _fadeTween;

    private static FadeBlock Settings => GameConfig.Instance.UI.Fade;

    public override void OnSubscribeEvents()
    {
        Model.OnFadeIn += OnFadeIn;
        Model.OnFadeOut += OnFadeOut;
        Model.OnImmediatelyFadeOut += OnImmediatelyFadeOut;
        Model.OnImmediatelyFadeIn += OnImmediatelyFadeIn;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnFadeIn -= OnFadeIn;
        Model.OnFadeOut -= OnFadeOut;
        Model.OnImmediatelyFadeOut -= OnImmediatelyFadeOut;
        Model.OnImmediatelyFadeIn -= OnImmediatelyFadeIn;
    }

    private void OnFadeIn(Action? onComplete)
    {
        _fadeTween.Kill();
        // Real lets the fade go on while game time stands still.
        _fadeTween = _fadeImage.TweenAlpha(1, Settings.FadeDuration).Ease(Settings.FadeCurve).Real().OnDone(onComplete);
    }

    private void OnFadeOut(Action? onComplete)
    {
        _fadeTween.Kill();

        // The cover stays for the delay before it thins out. The requester's callback runs first,
        // while the canvas is still on, and only then does the completion event switch it off.
        _fadeTween = _fadeImage.TweenAlpha(0, Settings.FadeDuration).After(Settings.FadeDelay).Ease(Settings.FadeOutCurve).Real().OnDone(() =>
        {
            onComplete?.Invoke();
            Model.CallFadeOutCompletedEvent();
        });
    }

    private void OnImmediatelyFadeOut()
    {
        _fadeTween.Kill();
        _fadeImage.Alpha = 0;
        // Raised within the request itself, so the canvas goes off again at once.
        Model.CallFadeOutCompletedEvent();
    }

    private void OnImmediatelyFadeIn()
    {
        _fadeTween.Kill();
        _fadeImage.Alpha = 1;
    }
}
