namespace Game.Entity;

/// <summary>Ends the shimmer that marks a kind as only on offer.</summary>
public sealed class HighlightPreviewTurretView : PreviewObjectView
{
    [Authored, FillsItself] private readonly Highlight _highlight = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnBuildingModeSet += SwitchOff;
        Model.OnUpgradeModeSet += SwitchOff;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnBuildingModeSet -= SwitchOff;
        Model.OnUpgradeModeSet -= SwitchOff;
    }

    private void SwitchOff() => _highlight.Enabled = false;
}
