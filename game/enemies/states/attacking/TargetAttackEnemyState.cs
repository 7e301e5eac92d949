/*
 * Stops beside the vehicle, turns to it and attacks for as long as it is in reach, then goes back
 * to TargetFollow.
 */
namespace Game.Entity;

public sealed class TargetAttackEnemyState(BaseEnemyModel model, StateSwitcherEnemyView switcher, CoroutineHandler coroutineHandler)
    : BaseTargetEnemyState(model, switcher, coroutineHandler)
{
    public override void Enter()
    {
        base.Enter();
        model.CallStopMoveEvent();
        model.CallTargetRotateEvent();
        model.CallTargetAttackEvent();
    }

    public override void LateLogicUpdate()
    {
        if (!model.IsMotoReachedEvent())
            switcher.SetState(EnemyState.TargetFollow);
    }

    public override void Exit()
    {
        base.Exit();
        // Also ends the attack when the base class breaks off for a character.
        model.CallTargetAttackOverEvent();
    }
}
