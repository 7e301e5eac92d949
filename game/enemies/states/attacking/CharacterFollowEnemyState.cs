/*
 * Chases the caught character until he is in reach, lost or released. LogicUpdate has the target
 * checked, and LateLogicUpdate polls the reach and moves on to Attack.
 */
namespace Game.Entity;

/// <summary>Runs after a character, and goes back to its path when he gets away.</summary>
public class CharacterFollowEnemyState(BaseEnemyModel model, StateSwitcherEnemyView switcher, CoroutineHandler coroutineHandler)
    : BaseEnemyState(model, switcher, coroutineHandler)
{
    protected virtual EnemyState Attack => EnemyState.CharacterAttack;

    protected virtual EnemyState Return => EnemyState.PathFollow;

    public override void Enter()
    {
        base.Enter();
        model.OnTargetLost += OnTargetLost;
        model.OnAttackRelease += OnAttackRelease;
        // The enemy may come from a place beside the vehicle, which it gives up for the chase.
        model.CleanAttackPlace();
        model.CallStartDynamicMoveEvent();
        model.CallStartMotionEvent();
    }

    /// <summary>
    /// While a target is set, this checks that he is alive and in sight, and looks for nobody else.
    /// </summary>
    public override void LogicUpdate() => model.CallCharacterOverlapEvent();

    public override void LateLogicUpdate()
    {
        if (model.IsCharacterReachedEvent())
            switcher.SetState(Attack);
    }

    public override void Exit()
    {
        base.Exit();
        model.OnTargetLost -= OnTargetLost;
        model.OnAttackRelease -= OnAttackRelease;
    }

    private void OnTargetLost(IDamagableCharacter character)
    {
        // Takes back what the catch registered, or the character would go on counting a hunter
        // that has given up.
        if (model.CallEnemyRequestEvent() is { } self)
            character.RemoveHauntingEnemies(self);

        switcher.SetState(Return);
    }

    private void OnAttackRelease() => switcher.SetState(Return);
}
