/*
 * Holds the turret idle until the model reports a zone trigger, then switches to the process
 * state.
 */
namespace Game.Entity;

/// <summary>Waits until something enters the zone.</summary>
public sealed class IdleZoneState<T>(T model, BaseStateSwitchView switcher, TurretState process)
    : BaseModelTurretState<T>(model, switcher), IIdleTurretState where T : BaseZoneTurretModel
{
    public override void Enter()
    {
        Model.CallIdleEnterEvent();
        Model.OnZoneTriggered += OnZoneTriggered;
    }

    public override void Exit()
    {
        StopListening();
        Model.CallIdleExitEvent();
    }

    public void StopListening() => Model.OnZoneTriggered -= OnZoneTriggered;

    /// <summary>
    /// The switch finishes inside this event, so the next state hears the enter event that follows.
    /// </summary>
    private void OnZoneTriggered() => Switcher.SetState(process);
}
