/*
 * Answers the model's fading event: makes the cover opaque, tweens it to transparent after a
 * delay, and raises OnIntroFadeOut on the bus when the tween is done.
 */
using Game.Events;

namespace Game.UI;

/// <summary>Fades the cover away, and then raises the event that starts the level or the raid.</summary>
public sealed class FadingIntroUIView : IntroUIView
{
    [Authored, FillsItself] private readonly CanvasGroup _fader = null!;
    [Authored] private readonly float _fadeStartDelay;
    [Authored] private readonly float _fadeDuration;
    [Authored] private readonly Ease _fadeCurve;

    private Tween _fading;

    public override void OnSubscribeEvents() => Model.OnIntroLoadFading += OnIntroLoadFading;

    public override void OnUnsubscribeEvents() => Model.OnIntroLoadFading -= OnIntroLoadFading;

    private void OnIntroLoadFading()
    {
        // A second request may come during a fade. The old tween has to go first, or two tweens
        // would drive the same alpha.
        _fading.Kill();
        _fader.Alpha = 1;

        _fading = _fader.TweenAlpha(0, _fadeDuration).After(_fadeStartDelay).Ease(_fadeCurve)
            .OnDone(() => EventHolder<LevelEvents.OnIntroFadeOut>.CallEvent(new()));
    }
}
