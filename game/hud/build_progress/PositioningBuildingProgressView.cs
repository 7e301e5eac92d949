/*
 * Hands each world position that the controller passes on for this site to RoomBelowHud, which
 * places the panel. Between two such events this view does not move it.
 */
namespace Game.UI;

/// <summary>Keeps the panel over its site, below the HUD.</summary>
public sealed class PositioningBuildingProgressView : BuildingProgressView
{
    [Authored] private readonly UiRect _panelRT = null!;
    [Authored] private readonly UiRect _canvasRT = null!;
    [Authored] private readonly UiRect _body = null!;

    [Inject] private readonly RoomBelowHud _room = null!;

    public override void OnSubscribeEvents() => Model.OnPositionSet += Place;

    public override void OnUnsubscribeEvents() => Model.OnPositionSet -= Place;

    private void Place(Vector3 worldPosition) => _room.Place(_panelRT, worldPosition, _canvasRT, _body);
}
