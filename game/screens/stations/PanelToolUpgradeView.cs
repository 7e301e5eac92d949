namespace Game.UI;

/// <summary>Any station's panel: lets it grow and fade into view each time it is shown.</summary>
public sealed class PanelToolUpgradeView : GeneralToolPanelView
{
    [Authored, FillsItself] private readonly CanvasGroup _generalFader = null!;
    [Authored] private readonly UiRect _generalRT = null!;

    private PanelAppearance? _panelAppearance;

    public override void OnInitializing() => _panelAppearance = new PanelAppearance(_generalFader, _generalRT);

    public override void OnSubscribeEvents() => Model.OnAppear += OnAppear;

    public override void OnUnsubscribeEvents() => Model.OnAppear -= OnAppear;

    public override void OnInitedDisable() => _panelAppearance?.Stop();

    private void OnAppear() => _panelAppearance?.Appear();
}
