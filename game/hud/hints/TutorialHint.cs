using Game.Events;

namespace Game.UI;

/// <summary>One sentence of the tutorial, on a canvas of its own: it also shows over the choice of turrets, while time stands still.</summary>
public sealed class TutorialHint : Component
{
    [Authored] private readonly UiRect _panel = null!;
    [Authored] private readonly Label _text = null!;

    private Listeners _listeners = null!;
    private LocalizationTextSetter? _hint;
    private Tween _appearance;

    private static TutorialUIBlock Settings => GameConfig.Instance.UI.Tutorial;

    protected override void OnCreate() => _listeners = new Listeners().On<TutorialEvents.OnHint>(e => e.Text != _hint, e => Show(e.Text));

    protected override void OnEnable() => _listeners.Add();

    protected override void OnDisable() => _listeners.Remove();

    private void Show(LocalizationTextSetter? hint)
    {
        _hint?.Unbind();
        _hint = hint;
        _appearance.Kill();
        _panel.Object.SetActive(hint is not null);

        if (hint is null)
            return;

        hint.SetupText(_text);
        _appearance = _panel.TweenScale(1, Settings.AppearanceDuration, from: 0.6f).Ease(Settings.AppearanceCurve).Real();
    }
}
