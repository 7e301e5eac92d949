/*
 * Puts the icon at a place on the canvas when the model asks for it. Points of the world are
 * converted to canvas coordinates first and then take the same path as canvas points; only x and y
 * are used.
 */
namespace Game.UI;

public sealed class PositionerResourceVisualizerView : ResourceVisualizerView
{
    public override void OnSubscribeEvents()
    {
        Model.OnPositionSet += OnPositionSet;
        Model.OnCanvasPositionSet += OnCanvasPositionSet;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnPositionSet -= OnPositionSet;
        Model.OnCanvasPositionSet -= OnCanvasPositionSet;
    }

    private void OnPositionSet(Vector3 worldPosition, Canvas canvas) =>
        OnCanvasPositionSet(Converter.ConvertWorldPositionToCanvas(worldPosition, canvas.Rect));

    private void OnCanvasPositionSet(Vector3 position) => ((UiRect)Transform).AnchoredPosition = new Vector2(position.X, position.Y);
}
