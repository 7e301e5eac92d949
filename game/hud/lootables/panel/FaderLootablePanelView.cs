/*
 * Fades the whole panel, and reports a finished fade-out through the model, upon which the
 * controller switches the panel off.
 */
namespace Game.UI;

public sealed class FaderLootablePanelView : LootablePanelView
{
    [Authored, FillsItself] private readonly CanvasGroup _fader = null!;

    private Tween _fadeTween;

    public override void OnSubscribeEvents()
    {
        Model.OnFadeIn += FadeIn;
        Model.OnFadeOut += FadeOut;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnFadeIn -= FadeIn;
        Model.OnFadeOut -= FadeOut;
    }

    private void FadeIn() => Fade(to: 1);

    private void FadeOut() => Fade(to: 0).OnDone(Model.CallFadedEvent);

    private Tween Fade(float to)
    {
        // Killing also drops the old tween's ending: a fade-in during a fade-out keeps the panel
        // from being switched off.
        _fadeTween.Kill();
        return _fadeTween = _fader.TweenAlpha(to, Settings.FadingDuration).Ease(Settings.FadingCurve);
    }
}
