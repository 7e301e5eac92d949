namespace Game.Entity;

public sealed class MotionToZoneEnemyState(BaseEnemyModel model, StateSwitcherEnemyView switcher, CoroutineHandler coroutineHandler)
    : BaseZoneEnemyState(model, switcher, coroutineHandler)
{
    public override void Enter()
    {
        base.Enter();
        model.CallStartMotionEvent();
        model.CallMoveToEvent(model.ZonePoint);
    }

    public override void LateLogicUpdate()
    {
        if (model.IsAITargetReachedEvent())
            switcher.SetState(EnemyState.IdleZone);
    }
}
