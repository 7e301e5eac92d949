namespace Game.UI;

/// <summary>Any station's panel: keeps it at its station's anchor, below the HUD.</summary>
public sealed class PositionerToolPanelView : GeneralToolPanelView
{
    [Authored] private readonly UiRect _upgradePanel = null!;
    [Authored] private readonly UiRect _canvasRT = null!;

    /// <summary>What has to be seen of the panel; all of it, if left out.</summary>
    [Authored] private readonly UiRect? _body;

    [Inject] private readonly RoomBelowHud _room = null!;

    public override void OnSubscribeEvents() => Model.OnUpdatePosition += OnUpdatePosition;

    public override void OnUnsubscribeEvents() => Model.OnUpdatePosition -= OnUpdatePosition;

    private void OnUpdatePosition(Vector3 position) => _room.Place(_upgradePanel, position, _canvasRT, _body);
}
