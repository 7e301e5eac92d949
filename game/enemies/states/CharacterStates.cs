/*
 * Alternates between chasing a character and striking at him. The chase checks his distance after
 * each frame and switches to the attack once he is reached; the attack checks it only after a blow
 * and switches back if he is gone. Losing him during the chase, or a release during either, leads
 * to the Return state. Subclasses redirect these switches by overriding the state properties.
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
        // Gives up the place beside the vehicle, so that another enemy can take it during the
        // chase.
        model.CleanAttackPlace();
        model.CallStartDynamicMoveEvent();
        model.CallStartMotionEvent();
    }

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
        // Must use the character from the event, and takes this enemy off his hunters before the
        // chase ends. Without an enemy to name, that step is skipped.
        if (model.CallEnemyRequestEvent() is { } self)
            character.RemoveHauntingEnemies(self);

        switcher.SetState(Return);
    }

    private void OnAttackRelease() => switcher.SetState(Return);
}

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
        // Starts the steady turning in RotationEnemyView, which goes on until the stop event in
        // Exit.
        model.CallCharacterAttackStartEvent();
        model.CallTargetAttackEvent();
    }

    public override void Exit()
    {
        base.Exit();
        model.OnCharacterAttackComplete -= OnCharacterAttackComplete;
        model.OnAttackRelease -= OnAttackRelease;
        model.CallCharacterAttackStopEvent();
        model.CallTargetAttackOverEvent();
    }

    private void OnCharacterAttackComplete()
    {
        // Checked here and not in each frame, so a character who steps away in the middle of a
        // blow doesn't break it off.
        if (!model.IsCharacterReachedEvent())
            switcher.SetState(Follow);
    }

    private void OnAttackRelease() => switcher.SetState(Return);
}
