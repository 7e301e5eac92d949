using Game.UI;

namespace Game.Components;

/// <summary>Grows and fades a panel into view whenever it is switched on.</summary>
public sealed class SmoothUIFader : Component
{
    [Authored] private readonly float _scale = 0.83f;
    [Authored] private readonly float _duration = 0.2f;
    [Authored] private readonly Ease _curve = Ease.InSine;

    /// <summary>The panel; this component's own object, if left out.</summary>
    [Authored] private readonly UiRect? _panelRT;
    [Authored, FillsItself] private readonly CanvasGroup _panelFader = null!;

    private PanelAppearance? _panelAppearance;

    private PanelAppearance Appearance => _panelAppearance ??= new PanelAppearance(_panelFader, _panelRT ?? (UiRect)Transform);

    /// <summary>Also takes back a disappearance that is under way.</summary>
    public void Appear() => Appearance.Appear(_scale, _duration, _curve);

    public void DisappearWithDeactivation() => Appearance.Disappear(() => Object.SetActive(false));

    protected override void OnEnable() => Appear();
}
