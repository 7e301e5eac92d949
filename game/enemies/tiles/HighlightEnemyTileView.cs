/*
 * Switches the highlight by the two colour events of the tile model: aiming turns it on, noticing
 * turns it off, and the later event wins.
 */
namespace Game.Entity;

/// <summary>Takes on another colour when the player shoots at its enemy.</summary>
public sealed class HighlightEnemyTileView : EnemyTileView
{
    [Authored, FillsItself] private readonly Highlight _highlight = null!;

    /// <summary>
    /// Starts without the highlight, whatever state it was authored in.
    /// </summary>
    public override void OnInitializing() => SwitchOff();

    public override void OnSubscribeEvents()
    {
        Model.OnNoticedColorSet += SwitchOff;
        Model.OnTargetColorSet += SwitchOn;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnNoticedColorSet -= SwitchOff;
        Model.OnTargetColorSet -= SwitchOn;
    }

    private void SwitchOff() => _highlight.Enabled = false;

    private void SwitchOn() => _highlight.Enabled = true;
}
