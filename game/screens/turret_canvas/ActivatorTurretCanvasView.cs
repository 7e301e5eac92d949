/*
 * Sets the canvas to the model's IsActivated on either event. One handler serves both, because the
 * model changes the flag before it raises the event.
 */
namespace Game.UI;

/// <summary>Switches the canvas on when a site first needs it.</summary>
public sealed class ActivatorTurretCanvasView : TurretCanvasView
{
    [Authored, FillsItself] private readonly Canvas _canvas = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnActivate += Follow;
        Model.OnDeactivate += Follow;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnActivate -= Follow;
        Model.OnDeactivate -= Follow;
    }

    private void Follow() => _canvas.Object.SetActive(Model.IsActivated);
}
