namespace Game.UI;

/// <summary>Any workshop's result: fades the whole screen in and out.</summary>
public sealed class FaderToolResultView : ToolResultView
{
    [Authored, FillsItself] private readonly CanvasGroup _fader = null!;

    private Tween _fadeTween;

    public override void OnSubscribeEvents()
    {
        Model.OnInit += OnInit;
        Model.OnDisappear += OnDisappear;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnInit -= OnInit;
        Model.OnDisappear -= OnDisappear;
    }

    private void OnInit() => Fade(1, from: 0);

    private void OnDisappear() => Fade(0, from: null);

    private void Fade(float to, float? from)
    {
        _fadeTween.Kill();
        _fadeTween = _fader.TweenAlpha(to, Settings.FadeDuration, from).Ease(Settings.FadeCurve);
    }
}
