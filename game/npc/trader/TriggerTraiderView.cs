namespace Game.Entity;

public sealed class TraiderTrigger : BaseInteractionTrigger;

/// <summary>Tells the model when the player comes to the cart and when he goes.</summary>
public sealed class TriggerTraiderView : TraiderView
{
    [Authored, FillsItself] private readonly TraiderTrigger _traiderTrigger = null!;

    public override void OnSubscribeEvents()
    {
        _traiderTrigger.OnEnter += Model.CallTriggerEnterEvent;
        _traiderTrigger.OnExit += Model.CallTriggerExitEvent;
    }

    public override void OnUnsubscribeEvents()
    {
        _traiderTrigger.OnEnter -= Model.CallTriggerEnterEvent;
        _traiderTrigger.OnExit -= Model.CallTriggerExitEvent;
    }
}
