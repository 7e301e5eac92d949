namespace Game.Entity;

/// <summary>Stops the enemy for good. No state leads here: a player who is revived still has to fight the enemies.</summary>
public sealed class GameOverEnemyState(BaseEnemyModel model, StateSwitcherEnemyView switcher, CoroutineHandler coroutineHandler)
    : BaseEnemyState(model, switcher, coroutineHandler)
{
    public override void Enter()
    {
        base.Enter();
        model.CallStopMoveEvent();
        model.CallTargetAttackOverEvent();
    }
}
