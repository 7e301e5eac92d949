/*
 * Holds the guard state, which an entering enemy turns into an attack and idle mode ends by
 * settling him at his guard point.
 */
namespace Game.NPCs;

/// <summary>Waits for an enemy to come into range, or for the wave to end.</summary>
public sealed class GuardNPCState(NPCModel model, CoroutineHandler coroutineHandler) : BaseGuardNPCState<NPCModel>(model)
{
    public override void Enter()
    {
        base.Enter();
        model.OnEnemyEnter += OnEnemyEnter;
        model.OnIdleGameMode += OnIdleGameMode;
        model.CallGuardModeEvent();
        model.CallInteractionsReloadEvent();

        // Idle mode may already hold on entry, so the handler is also called directly and not only
        // through the event.
        if (model.IsIdleGameMode)
            OnIdleGameMode();
    }

    public override void Exit()
    {
        base.Exit();
        model.OnEnemyEnter -= OnEnemyEnter;
        model.OnIdleGameMode -= OnIdleGameMode;
    }

    private void OnEnemyEnter() => model.CallStateSwitchEvent(NPCState.Attack);

    private void OnIdleGameMode() => SettleAtGuardPoint(coroutineHandler);
}
