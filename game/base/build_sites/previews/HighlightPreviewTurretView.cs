namespace Game.Entity;

/// <summary>Switches the preview's highlight off once its kind is being built or upgraded.</summary>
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
