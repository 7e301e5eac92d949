/*
 * Turns the player's presence in the trigger into the model's show and hide requests. The global
 * completion event is heard only between entering and leaving, so a repair applied at another
 * object doesn't reach this one. When it arrives and the price is paid, the model is told to
 * repair and the trigger is disabled.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>Shows the price while the player stands in the zone, and starts the repair when he applies it.</summary>
public sealed class TriggerRepairableView : RepairableView
{
    [Authored, FillsItself] private readonly RepairableTrigger _repairableTrigger = null!;

    public override void OnSubscribeEvents()
    {
        _repairableTrigger.OnEnter += Enter;
        _repairableTrigger.OnExit += Leave;
        Model.OnImmediatelyRepair += Close;
    }

    public override void OnUnsubscribeEvents()
    {
        _repairableTrigger.OnEnter -= Enter;
        _repairableTrigger.OnExit -= Leave;
        Model.OnImmediatelyRepair -= Close;
        // Enter adds this listener, so it can still be registered if the view is unsubscribed
        // before Leave has run.
        EventHolder<FixableEvents.OnFixCompleted>.RemoveListener(OnFixCompleted);
    }

    private void Enter()
    {
        if (Model.IsActivated)
            return;

        Model.CallShowRequestsEvent();
        EventHolder<FixableEvents.OnFixCompleted>.AddListener(OnFixCompleted);
        EventHolder<FixableEvents.OnInteractionZoneEntered>.CallEvent(new());
    }

    private void Leave()
    {
        EventHolder<FixableEvents.OnFixCompleted>.RemoveListener(OnFixCompleted);
        Model.CallHideRequestsEvent();
        EventHolder<FixableEvents.OnInteractionZoneExit>.CallEvent(new());
    }

    private void Close()
    {
        Leave();
        _repairableTrigger.DisableTrigger();
    }

    private void OnFixCompleted(FixableEvents.OnFixCompleted e)
    {
        if (!Model.IsPaid)
            return;

        Model.CallRepairEvent();
        Close();
    }
}
