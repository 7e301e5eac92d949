namespace Game.UI;

/// <summary>Lets arrows run along the bar while the panel is on.</summary>
public sealed class ArrowsLootablePanelView : LootablePanelView
{
    [Authored] private readonly UiRect _point = null!;

    private ProgressArrow _progressArrow = null!;

    public override void OnInitializing() => _progressArrow = new ProgressArrow(_point);

    public override void OnSubscribeEvents() => _progressArrow.StartArrows();

    public override void OnUnsubscribeEvents() => _progressArrow.StopArrows();
}
