/*
 * Keeps the fight going between drawing the gun and putting it away. The base handles walking and
 * targeting, this state adds aiming in the late update, and a lost target leads to AttackExit.
 */
namespace Game.Entity;

/// <summary>He shoots until no enemy is left in reach.</summary>
public sealed class AttackCharacterState(CharacterModel model, StateSwitcherCharacterView switcher, CoroutineHandler coroutineHandler)
    : BaseAttackCharacterState(model, switcher, coroutineHandler)
{
    public override void Enter()
    {
        base.Enter();
        // The base spares a character with a Recovery boost; here recovery stops for him too.
        StopRecovering();
        model.CallAttackStateEnterEvent();
        model.OnTargetLost += OnTargetLost;
    }

    public override void LateLogicUpdate() => model.CallAimingEvent();

    public override void Exit()
    {
        base.Exit();
        model.OnTargetLost -= OnTargetLost;
        StartRecovering();
    }

    private void OnTargetLost() => switcher.SetState(CharacterState.AttackExit);
}
