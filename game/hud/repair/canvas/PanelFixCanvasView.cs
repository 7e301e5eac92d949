/*
 * Connects the canvas model to the panel's own controller: the headline and the fade's callback go
 * straight to Appear and Disappear as event handlers.
 */
namespace Game.UI;

/// <summary>Lets the panel appear and disappear.</summary>
public sealed class PanelFixCanvasView : FixCanvasView
{
    [Authored, FillsItself] private readonly FixPanelController _panel = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnAppear += _panel.Appear;
        Model.OnDisappear += _panel.Disappear;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnAppear -= _panel.Appear;
        Model.OnDisappear -= _panel.Disappear;
    }
}
