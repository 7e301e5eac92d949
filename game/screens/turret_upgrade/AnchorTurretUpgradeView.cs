/*
 * Places the upgrade panel again in every frame from a fixed world position, since the camera
 * changes where that point lies on the screen. Each new anchor replaces the routine that follows
 * the old one.
 */
namespace Game.UI;

/// <summary>Keeps the panel at its turret, below the HUD, while the camera moves.</summary>
public sealed class AnchorTurretUpgradeView : TurretUpgradeView
{
    [Authored] private readonly UiRect _upgradePanel = null!;
    [Authored] private readonly UiRect _canvasRT = null!;
    [Authored] private readonly UiRect _body = null!;

    [Inject] private readonly RoomBelowHud _room = null!;

    private Routine? _anchoring;

    public override void OnSubscribeEvents() => Model.OnAnchorSet += OnAnchorSet;

    public override void OnUnsubscribeEvents()
    {
        Model.OnAnchorSet -= OnAnchorSet;
        // Follow never ends by itself, so it has to be stopped here.
        Stop(_anchoring);
    }

    private void OnAnchorSet(Vector3 worldPosition)
    {
        // Without this, two routines would pull the panel to different turrets.
        Stop(_anchoring);
        _anchoring = Run(Follow(worldPosition));
    }

    private IEnumerator<Wait> Follow(Vector3 worldPosition)
    {
        while (true)
        {
            _room.Place(_upgradePanel, worldPosition, _canvasRT, _body);
            yield return Wait.EndOfFrame;
        }
    }
}
