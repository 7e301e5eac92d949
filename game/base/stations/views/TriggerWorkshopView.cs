/*
 * Passes the zone trigger's enter and exit events straight on to the station model. The model's
 * own methods are the handlers, so the model must be set before subscribing and be the same one
 * when unsubscribing.
 */
namespace Game.Entity;

/// <summary>Any station: tells it when the character enters or leaves its zone.</summary>
public sealed class TriggerWorkshopView : StationView
{
    [Authored, FillsItself] private readonly WorkshopeTrigger _workshopTrigger = null!;

    public override void OnSubscribeEvents()
    {
        _workshopTrigger.OnEnter += Model.CallTriggerEnterEvent;
        _workshopTrigger.OnExit += Model.CallTriggerExitEvent;
    }

    public override void OnUnsubscribeEvents()
    {
        _workshopTrigger.OnEnter -= Model.CallTriggerEnterEvent;
        _workshopTrigger.OnExit -= Model.CallTriggerExitEvent;
    }
}

public sealed class WorkshopeTrigger : BaseInteractionTrigger;
