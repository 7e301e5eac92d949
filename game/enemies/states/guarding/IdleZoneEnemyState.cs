namespace Game.Entity;

public sealed class IdleZoneEnemyState(BaseEnemyModel model, StateSwitcherEnemyView switcher, CoroutineHandler coroutineHandler)
    : BaseZoneEnemyState(model, switcher, coroutineHandler)
{
    public override void Enter()
    {
        base.Enter();
        model.CallStopMoveEvent();
        model.OverlapRadius = model.EnemyData.Radius;

        // It may have stood at the edge of a wave, safe from all shots, when it was last removed.
        model.CallEnemyLayerSetEvent();
    }
}
