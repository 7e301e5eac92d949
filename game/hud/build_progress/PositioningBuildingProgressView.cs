namespace Game.UI;

/// <summary>Keeps the panel over its site.</summary>
public sealed class PositioningBuildingProgressView : BuildingProgressView
{
    [Authored] private readonly UiRect _panelRT = null!;
    [Authored] private readonly UiRect _canvasRT = null!;

    public override void OnSubscribeEvents() => Model.OnPositionSet += Place;

    public override void OnUnsubscribeEvents() => Model.OnPositionSet -= Place;

    private void Place(Vector3 worldPosition) => _panelRT.AnchoredPosition = Converter.ConvertWorldPositionToCanvas(worldPosition, _canvasRT).AsVector2();
}
