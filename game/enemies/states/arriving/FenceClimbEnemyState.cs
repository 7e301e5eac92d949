/*
 * Climbs for EnemyData.FenceClimbDuration, facing the nearest fence, and then sends the enemy
 * along its path.
 */
namespace Game.Entity;

public sealed class FenceClimbEnemyState(BaseEnemyModel model, StateSwitcherEnemyView switcher, CoroutineHandler coroutineHandler)
    : BaseEnemyState(model, switcher, coroutineHandler)
{
    public override void Enter()
    {
        base.Enter();
        model.CallClimbFenceEvent();
        model.CallNearFenceOverlapEvent();
        Delay(model.EnemyData.FenceClimbDuration, OnClimbed);
    }

    public override void Exit()
    {
        base.Exit();
        // Set in Exit, so that a climb cut short by another state also leaves the enemy on this
        // layer.
        model.CallEnemyLayerSetEvent();
    }

    private void OnClimbed()
    {
        model.CallClimbFenceOverEvent();
        switcher.SetState(EnemyState.PathFollow);
    }
}
