namespace Game.UI;

/// <summary>Any station's panel: keeps it on the screen point of its station's anchor.</summary>
public sealed class PositionerToolPanelView : GeneralToolPanelView
{
    [Authored] private readonly UiRect _upgradePanel = null!;
    [Authored] private readonly UiRect _canvasRT = null!;

    public override void OnSubscribeEvents() => Model.OnUpdatePosition += OnUpdatePosition;

    public override void OnUnsubscribeEvents() => Model.OnUpdatePosition -= OnUpdatePosition;

    private void OnUpdatePosition(Vector3 position)
    {
        var point = Converter.ConvertWorldPositionToCanvas(position, _canvasRT);
        _upgradePanel.AnchoredPosition = new Vector2(point.X, point.Y);
    }
}
