namespace Game.Entity;

/// <summary>Walks to the place that it guards, or as near to it as it can get.</summary>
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
        if (model.IsAITargetReachedEvent() || model.IsWayOverEvent())
            switcher.SetState(EnemyState.IdleZone);
    }
}
