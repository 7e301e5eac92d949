/*
 * Passes each turret that enters or leaves the zone on to the model, which tells its listeners.
 */
namespace Game.Entity;

/// <summary>Tells a zone of other turrets.</summary>
public sealed class TurretTriggerTurretView : BaseTriggerTurretView<OtherTurretTrigger, ITurret>
{
    protected override void OnEnter(ITurret catched) => Model.CallTurretEnterEvent(catched);

    protected override void OnExit(ITurret catched) => Model.CallTurretExitEvent(catched);
}
