/*
 * Converts each world position from the model into a place on the canvas and moves the panel
 * there. It runs only when the model raises OnUpdatePosition, so a moving object or camera needs
 * new events.
 */
namespace Game.UI;

/// <summary>Keeps the panel over its point of the world.</summary>
public sealed class PositionerFixPanelView : FixPanelView
{
    private static readonly Vector2 Margin = new(16);

    [Authored] private readonly UiRect _upgradePanel = null!;
    [Authored] private readonly UiRect _canvasRT = null!;

    public override void OnSubscribeEvents() => Model.OnUpdatePosition += Follow;

    public override void OnUnsubscribeEvents() => Model.OnUpdatePosition -= Follow;

    private void Follow(Vector3 worldPosition) =>
        _upgradePanel.AnchoredPosition = Converter.ConvertWorldPositionToCanvas(worldPosition, _canvasRT, _upgradePanel, Margin);
}
