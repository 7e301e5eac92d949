/*
 * Puts the icon that the model sends into the image, and starts the floating motion each time the
 * panel appears. Disabling the view stops the motion, and the next appearance starts it again.
 */
namespace Game.UI;

/// <summary>Shows what a station offers or makes, floating up and down.</summary>
public sealed class IconUpgradePanelView : GeneralToolPanelView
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
    }

    public override void OnInitedDisable() => _flowingIcon.Stop();

    private void OnIconSet(Sprite icon) => _icon.Sprite = icon;

    private void OnAppear() => _flowingIcon.Flow(0);
}
