namespace Game.Entity;

/// <summary>Has nothing left to destroy. No state leads here: a player who is revived still has to fight the enemies.</summary>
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
