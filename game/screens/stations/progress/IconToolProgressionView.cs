/*
 * Puts the sprite that the controller sends on the image, and starts the floating motion when the
 * panel appears. The motion runs until the view unsubscribes, which stops it; a new sprite doesn't
 * interrupt it.
 */
namespace Game.UI;

/// <summary>Shows what is being made, floating up and down.</summary>
public sealed class IconToolProgressionView : ToolProgressionView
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
