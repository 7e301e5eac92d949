/*
 * Holds a fresh enemy still until a spawn event sends it to Appear or WaveAwait. Guards leave
 * differently: StateSwitcherEnemyView itself hears their zone events.
 */
namespace Game.Entity;

/// <summary>The enemy has been taken from its pool and waits for its spawner's order.</summary>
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
        // Dropping both listeners keeps a later spawn event from pulling the enemy out of another
        // state.
        base.Exit();
        model.OnWaveAttackSpawn -= OnWaveAttackSpawn;
        model.OnWaveAwaitSpawn -= OnWaveAwaitSpawn;
    }

    private void OnWaveAttackSpawn() => switcher.SetState(EnemyState.Appear);

    private void OnWaveAwaitSpawn() => switcher.SetState(EnemyState.WaveAwait);
}
