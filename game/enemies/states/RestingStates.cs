namespace Game.Entity;

/// <summary>Rests in its pool.</summary>
public sealed class NoneEnemyState(BaseEnemyModel model, StateSwitcherEnemyView switcher, CoroutineHandler coroutineHandler)
    : BaseEnemyState(model, switcher, coroutineHandler);

/// <summary>Lives, and waits to be told why.</summary>
public sealed class IdleEnemyState(BaseEnemyModel model, StateSwitcherEnemyView switcher, CoroutineHandler coroutineHandler)
    : BaseEnemyState(model, switcher, coroutineHandler)
{
    public override void Enter()
    {
        base.Enter();
        model.OnWaveAttackSpawn += OnWaveAttackSpawn;
        model.OnWaveAwaitSpawn += OnWaveAwaitSpawn;
        model.CallStopMoveEvent();
    }

    public override void Exit()
    {
        base.Exit();
        model.OnWaveAttackSpawn -= OnWaveAttackSpawn;
        model.OnWaveAwaitSpawn -= OnWaveAwaitSpawn;
    }

    private void OnWaveAttackSpawn() => switcher.SetState(EnemyState.Appear);

    private void OnWaveAwaitSpawn() => switcher.SetState(EnemyState.WaveAwait);
}

/// <summary>Has nothing left to destroy. Nobody sends enemies here: a player who is revived still has to fight them.</summary>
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

/// <summary>Only a new life leads out of here.</summary>
public sealed class DeathEnemyState(BaseEnemyModel model, StateSwitcherEnemyView switcher, CoroutineHandler coroutineHandler)
    : BaseEnemyState(model, switcher, coroutineHandler)
{
    public override void Enter()
    {
        base.Enter();

        if (model is { Target: IDamagableCharacter hunted } && model.CallEnemyRequestEvent() is { } self)
            hunted.RemoveHauntingEnemies(self);

        model.CleanAttackPlace();
        model.CallDeadEvent();
    }
}
