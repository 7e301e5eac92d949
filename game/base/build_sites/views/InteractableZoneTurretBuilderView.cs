/*
 * Tells the progress panel by global events, marked with the site's ID, when the character enters
 * or leaves the site's zone. Entering counts only while a timer runs.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>Lets the progress panel offer its skip buttons only while the character is near.</summary>
public sealed class InteractableZoneTurretBuilderView : UpgradePointView
{
    [Authored, FillsItself] private readonly InteractableZone _interactableZone = null!;

    public override void OnSubscribeEvents()
    {
        _interactableZone.OnEnter += OnEnter;
        _interactableZone.OnExit += OnExit;
        Model.OnPaidRestore += _interactableZone.Refresh;
    }

    public override void OnUnsubscribeEvents()
    {
        _interactableZone.OnEnter -= OnEnter;
        _interactableZone.OnExit -= OnExit;
        Model.OnPaidRestore -= _interactableZone.Refresh;
    }

    private void OnEnter()
    {
        if (Model.IsTimerRunning)
            EventHolder<TurretEvents.OnTimerActivateSkip>.CallEvent(new(Model.Data.ID));
    }

    /// <summary>
    /// Leaving is reported whether or not a timer runs, since the timer may have ended while the
    /// character stood in the zone.
    /// </summary>
    private void OnExit() => EventHolder<TurretEvents.OnTimerDeactivateSkip>.CallEvent(new(Model.Data.ID));
}

public sealed class InteractableZone : BaseInteractionTrigger;
