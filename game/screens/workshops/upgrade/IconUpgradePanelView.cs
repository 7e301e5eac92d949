namespace Game.UI;

/// <summary>Shows the offered tool or gun, floating up and down.</summary>
public sealed class IconUpgradePanelView : ToolUpgradeView
{
    [Authored] private readonly Image _icon = null!;

    private FlowingIcon _flowingIcon = null!;

    public override void OnInitializing() => _flowingIcon = new FlowingIcon(_icon.Rect);

    public override void OnSubscribeEvents()
    {
        Model.OnIconSet += OnIconSet;
        Model.OnAppear += OnAppear;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnIconSet -= OnIconSet;
        Model.OnAppear -= OnAppear;
        _flowingIcon.Stop();
    }

    private void OnIconSet(Sprite icon) => _icon.Sprite = icon;

    private void OnAppear() => _flowingIcon.Flow(0);
}
