/*
 * Switches the blade's trigger on and off with the model's events and feeds its contacts into
 * CallCatchedEvent. The trigger starts disabled, so nothing is reported before the first
 * activation.
 */
namespace Game.Entity.Tool;

public sealed class TriggerToolView : ToolView
{
    [Authored, FillsItself] private readonly ToolTrigger _trigger = null!;

    public override void OnInitializing() => _trigger.Deactivate();

    public override void OnSubscribeEvents()
    {
        Model.OnActivate += _trigger.Activate;
        Model.OnDeactivate += _trigger.Deactivate;
        _trigger.OnCatched += Model.CallCatchedEvent;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnActivate -= _trigger.Activate;
        Model.OnDeactivate -= _trigger.Deactivate;
        _trigger.OnCatched -= Model.CallCatchedEvent;
    }
}
