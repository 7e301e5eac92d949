namespace Game.Entity;

/// <summary>Walks to a place beside the vehicle.</summary>
public sealed class TargetFollowEnemyState(BaseEnemyModel model, StateSwitcherEnemyView switcher, CoroutineHandler coroutineHandler)
    : BaseTargetEnemyState(model, switcher, coroutineHandler)
{
    public override void Enter()
    {
        base.Enter();

        // Without a free one it returns to its own, from which it may have been pushed away.
        if (((model.Target as IObstacle)?.GetPlace(model.CallEnemyPositionRequestEvent()) ?? model.AttackPlace) is { } place)
            model.SetAttackPlace(place);

        model.CallStartMotionEvent();
    }

    public override void LateLogicUpdate()
    {
        if (model.IsMotoReachedEvent())
        {
            switcher.SetState(EnemyState.TargetAttack);
        }
        else if (model.IsWayOverEvent())
        {
            // Others stand in the way. Leave the place to another enemy.
            model.CleanAttackPlace();
            switcher.SetState(EnemyState.Await);
        }
    }
}
