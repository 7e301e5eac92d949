namespace Game.UI;

/// <summary>Lets its panel grow and fade into view each time it is switched on, also in a paused game.</summary>
public sealed class AppearingPanel : Component
{
    [Authored, FillsItself] private readonly CanvasGroup _fader = null!;

    private PanelAppearance _appearance = null!;

    protected override void OnCreate() => _appearance = new PanelAppearance(_fader, _fader.Rect);

    protected override void OnEnable() => _appearance.Appear();

    protected override void OnDisable() => _appearance.Stop();
}
