namespace Game.UI;

/// <summary>Keeps the panel over its site, and out from under the HUD for as long as the site is well in view.</summary>
public sealed class PositioningBuildingProgressView : BuildingProgressView
{
    [Authored] private readonly UiRect _panelRT = null!;
    [Authored] private readonly UiRect _canvasRT = null!;

    /// <summary>From the top of the screen to the panel's pointer: the HUD's upper row and the panel itself.</summary>
    [Authored] private readonly float _headroom = 172;

    /// <summary>How far the panel comes down onto its site before it leaves the screen with it.</summary>
    [Authored] private readonly float _give = 80;

    public override void OnSubscribeEvents() => Model.OnPositionSet += Place;

    public override void OnUnsubscribeEvents() => Model.OnPositionSet -= Place;

    private void Place(Vector3 worldPosition)
    {
        var place = Converter.ConvertWorldPositionToCanvas(worldPosition, _canvasRT);
        var tooHigh = place.Y - ((_canvasRT.Size.Y / 2) - _headroom);
        _panelRT.AnchoredPosition = new Vector2(place.X, place.Y - Math.Clamp(tooHigh, 0, _give));
    }
}
