namespace Game.UI;

/// <summary>Makes the background high enough for the rows of breakable objects.</summary>
public sealed class BreakableScalerToolResultView : ToolResultView
{
    private const int CellsInRow = 3;

    [Authored] private readonly UiRect _backgroundRT = null!;
    [Authored] private readonly float _defaultHeight;

    /// <summary>For each row after the first.</summary>
    [Authored] private readonly float _heightToAdd;

    public override void OnSubscribeEvents() => Model.OnBreakableObjectsSet += OnBreakableObjectsSet;

    public override void OnUnsubscribeEvents() => Model.OnBreakableObjectsSet -= OnBreakableObjectsSet;

    private void OnBreakableObjectsSet(List<LootableData> lootables) =>
        _backgroundRT.Height = _defaultHeight + (_heightToAdd * (Math.Max(lootables.Count - 1, 0) / CellsInRow));
}
