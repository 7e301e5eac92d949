namespace Game.UI;

/// <summary>Takes the whole HUD out of the picture for a film, and puts it back at once.</summary>
public sealed class FaderInGameView : InGameView
{
    private const float FadeSeconds = 0.25f;

    [Authored, FillsItself] private readonly CanvasGroup _fader = null!;

    private Tween _fading;

    public override void OnSubscribeEvents()
    {
        Model.OnFadeDisappear += OnFadeDisappear;
        Model.OnFadeRestore += OnFadeRestore;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnFadeDisappear -= OnFadeDisappear;
        Model.OnFadeRestore -= OnFadeRestore;
    }

    private void OnFadeDisappear(Action? onComplete)
    {
        _fading.Kill();
        _fading = _fader.TweenAlpha(0, FadeSeconds).Ease(Ease.InSine).OnDone(onComplete);
    }

    private void OnFadeRestore()
    {
        _fading.Kill();
        _fader.Alpha = 1;
    }
}
