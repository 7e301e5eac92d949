/*
 * Links the trigger's OnEnter and OnExit to the model's calls, so that the view with the notice
 * hears of them through the model and needs no reference to the trigger.
 */
namespace Game.Entity;

public sealed class ComingSoonTriggerView : ComingSoonView
{
    [Authored, FillsItself] private readonly ComingSoonTrigger _trigger = null!;

    public override void OnSubscribeEvents()
    {
        _trigger.OnEnter += Model.CallTriggerEnterEvent;
        _trigger.OnExit += Model.CallTriggerExitEvent;
    }

    public override void OnUnsubscribeEvents()
    {
        _trigger.OnEnter -= Model.CallTriggerEnterEvent;
        _trigger.OnExit -= Model.CallTriggerExitEvent;
    }
}

public sealed class ComingSoonTrigger : BaseInteractionTrigger;
