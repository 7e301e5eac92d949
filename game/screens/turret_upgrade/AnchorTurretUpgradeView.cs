namespace Game.UI;

/// <summary>Keeps the panel at its turret while the camera moves.</summary>
public sealed class AnchorTurretUpgradeView : TurretUpgradeView
{
    [Authored] private readonly UiRect _upgradePanel = null!;
    [Authored] private readonly UiRect _canvasRT = null!;

    private Routine? _anchoring;

    public override void OnSubscribeEvents() => Model.OnAnchorSet += OnAnchorSet;

    public override void OnUnsubscribeEvents()
    {
        Model.OnAnchorSet -= OnAnchorSet;
        Stop(_anchoring);
    }

    private void OnAnchorSet(Vector3 worldPosition)
    {
        Stop(_anchoring);
        _anchoring = Run(Follow(worldPosition));
    }

    private IEnumerator<Wait> Follow(Vector3 worldPosition)
    {
        while (true)
        {
            _upgradePanel.AnchoredPosition = Converter.ConvertWorldPositionToCanvas(worldPosition, _canvasRT).AsVector2();
            yield return Wait.EndOfFrame;
        }
    }
}
