using Game.Events;

namespace Game.UI;

/// <summary>Fades its canvas group for a film, as the HUD does, and is back with it.</summary>
public sealed class HidesForFilms : Component
{
    private const float FadeSeconds = 0.25f;

    [Authored, FillsItself] private readonly CanvasGroup _group = null!;

    private Listeners _listeners = null!;
    private Tween _fading;

    protected override void OnCreate() => _listeners = new Listeners()
        .On<UIEvents.OnFadeDisappear>(_ => Fade(to: 0))
        .On<UIEvents.OnFadeRestore>(_ => Fade(to: 1));

    protected override void OnEnable() => _listeners.Add();

    protected override void OnDisable() => _listeners.Remove();

    private void Fade(float to)
    {
        _fading.Kill();
        _fading = _group.TweenAlpha(to, FadeSeconds);
    }
}
