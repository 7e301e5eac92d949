/*
 * Passes enemies that cross the zone's edge to the model, whose events ZoneProcessTurretState uses
 * to track them.
 */
namespace Game.Entity;

/// <summary>Tells a zone of enemies.</summary>
public sealed class EnemyTriggerTurretView : BaseTriggerTurretView<EnemyTurretTrigger, IEnemyDamageable>
{
    protected override void OnEnter(IEnemyDamageable catched) => Model.CallEnemyEnteredEvent(catched);

    protected override void OnExit(IEnemyDamageable catched) => Model.CallEnemyExitEvent(catched);
}
