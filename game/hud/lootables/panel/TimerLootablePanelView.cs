/*
 * Writes the time left onto the label; the text comes ready formatted from the panel's owner.
 */
namespace Game.UI;

public sealed class TimerLootablePanelView : LootablePanelView
{
    [Authored, FillsItself] private readonly Label _timer = null!;

    public override void OnSubscribeEvents() => Model.OnUpdateTimer += Write;

    public override void OnUnsubscribeEvents() => Model.OnUpdateTimer -= Write;

    private void Write(string time) => _timer.Text = time;
}
