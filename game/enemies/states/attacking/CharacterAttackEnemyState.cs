/*
 * Runs the attack on a character from Enter to Exit and decides after each blow whether to go on.
 * A character still in reach keeps the state as it is, one out of reach leads to Follow, and
 * OnAttackRelease leads to Return. Derived states override these two to lead elsewhere.
 */
namespace Game.Entity;

/// <summary>Strikes at a character until he is out of reach at the end of a blow.</summary>
public class CharacterAttackEnemyState(BaseEnemyModel model, StateSwitcherEnemyView switcher, CoroutineHandler coroutineHandler)
    : BaseEnemyState(model, switcher, coroutineHandler)
{
    protected virtual EnemyState Follow => EnemyState.CharacterFollow;

    protected virtual EnemyState Return => EnemyState.PathFollow;

    public override void Enter()
    {
        base.Enter();
        model.OnCharacterAttackComplete += OnCharacterAttackComplete;
        model.OnAttackRelease += OnAttackRelease;
        model.CallCharacterAttackStartEvent();
        model.CallTargetAttackEvent();
    }

    public override void Exit()
    {
        base.Exit();
        model.OnCharacterAttackComplete -= OnCharacterAttackComplete;
        model.OnAttackRelease -= OnAttackRelease;
        // Both stops belong in Exit, because either handler can end the attack.
        model.CallCharacterAttackStopEvent();
        model.CallTargetAttackOverEvent();
    }

    private void OnCharacterAttackComplete()
    {
        if (!model.IsCharacterReachedEvent())
            switcher.SetState(Follow);
    }

    private void OnAttackRelease() => switcher.SetState(Return);
}
