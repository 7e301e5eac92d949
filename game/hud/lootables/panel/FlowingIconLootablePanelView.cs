/*
 * Runs the icon's floating motion between enabling and disabling, with its values taken from the
 * recovery settings.
 */
namespace Game.UI;

/// <summary>Lets its rectangle float up and down.</summary>
public sealed class FlowingIconLootablePanelView : LootablePanelView
{
    /// <summary>
    /// Created at first use and then kept.
    /// </summary>
    private FlowingIcon Flowing => field ??= new FlowingIcon((UiRect)Transform);

    public override void OnInitedEnable() => Flowing.Flow(Settings.IconFlowingOffset, Settings.IconFlowingDuration, Settings.IconFlowingCurve, delay: 0);

    public override void OnInitedDisable() => Flowing.Stop();
}
