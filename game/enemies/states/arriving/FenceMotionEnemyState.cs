/*
 * Walks the enemy to the fence and switches to ClimbFence once it has arrived.
 */
namespace Game.Entity;

public sealed class FenceMotionEnemyState(BaseEnemyModel model, StateSwitcherEnemyView switcher, CoroutineHandler coroutineHandler)
    : BaseEnemyState(model, switcher, coroutineHandler)
{
    public override void Enter()
    {
        base.Enter();
        model.CallMotionToFenceEvent();
        model.CallStartMotionEvent();
    }

    public override void LateLogicUpdate()
    {
        if (model.IsAITargetReachedEvent())
            switcher.SetState(EnemyState.ClimbFence);
    }

    public override void Exit()
    {
        base.Exit();
        // Stops in Exit, so that the walk does not run on into the next state, whichever that is.
        model.CallStopMoveEvent();
    }
}
