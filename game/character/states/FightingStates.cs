/*
 * Takes the character through a fight: AttackEnter lasts half a second and leads to Attack, a lost
 * target leads from either to AttackExit, and half a second there leads to Motion. A target caught
 * during AttackExit leads back to AttackEnter. The delays run in the CoroutineHandler and not in
 * the states, so Exit must kill them, or an old one would change the state later.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>He draws his gun, and turns to the target already.</summary>
public sealed class AttackEnterCharacterState(CharacterModel model, StateSwitcherCharacterView switcher, CoroutineHandler coroutineHandler)
    : BaseAttackCharacterState(model, switcher, coroutineHandler)
{
    private const float DrawSeconds = 0.5f;

    private Routine? _attackEnterCoroutine;

    public override void Enter()
    {
        base.Enter();
        model.CallWeaponActivateEvent();
        model.CallAttackEnterEvent();
        EventHolder<CameraEvents.OnAttackCamera>.CallEvent(new());
        _attackEnterCoroutine = coroutineHandler.DelayedCoroutine(DrawSeconds, () => switcher.SetState(CharacterState.Attack));
        model.OnTargetLost += OnTargetLost;
    }

    public override void Exit()
    {
        base.Exit();
        model.OnTargetLost -= OnTargetLost;
        // If the target is lost after 0.2 seconds, the routine has 0.3 left; without this it would
        // set Attack in the midst of AttackExit.
        coroutineHandler.KillCoroutine(_attackEnterCoroutine);
    }

    private void OnTargetLost() => switcher.SetState(CharacterState.AttackExit);
}

/// <summary>He shoots until nobody is left in reach.</summary>
public sealed class AttackCharacterState(CharacterModel model, StateSwitcherCharacterView switcher, CoroutineHandler coroutineHandler)
    : BaseAttackCharacterState(model, switcher, coroutineHandler)
{
    public override void Enter()
    {
        base.Enter();
        // Healing may have begun in an earlier state and would otherwise run on through the
        // shooting.
        StopRecovering();
        model.CallAttackStateEnterEvent();
        model.OnTargetLost += OnTargetLost;
    }

    public override void LateLogicUpdate() => model.CallAimingEvent();

    public override void Exit()
    {
        base.Exit();
        model.OnTargetLost -= OnTargetLost;
        // This may have no effect: CharacterRecovery.Start returns at zero health, at full health
        // and during a territory attack.
        StartRecovering();
    }

    private void OnTargetLost() => switcher.SetState(CharacterState.AttackExit);
}

/// <summary>He walks on with the gun still in his hand, and puts it away unless somebody else comes into reach.</summary>
public sealed class AttackExitCharacterState(CharacterModel model, StateSwitcherCharacterView switcher, CoroutineHandler coroutineHandler)
    : BaseMotionCharacterState(model, switcher, coroutineHandler)
{
    private const float PutAwaySeconds = 0.5f;

    private Routine? _attackExitCoroutine;

    public override void Enter()
    {
        base.Enter();
        model.CallAttackStateExitEvent();
        EventHolder<CameraEvents.OnFollowingCamera>.CallEvent(new());

        if (model.IsMotion)
            model.CallSmoothRotateToEvent(Direction);

        _attackExitCoroutine = coroutineHandler.DelayedCoroutine(PutAwaySeconds, OnPutAway);
        model.OnTargetCatched += OnTargetCatched;
    }

    public override void Exit()
    {
        base.Exit();
        model.OnTargetCatched -= OnTargetCatched;
        // When a target is caught within the 0.5 seconds, this keeps OnPutAway from deactivating
        // the weapon that AttackEnter has just activated.
        coroutineHandler.KillCoroutine(_attackExitCoroutine);
    }

    private void OnPutAway()
    {
        model.CallWeaponDeactivateEvent();
        model.CallAttackStageExitEvent();
        // Comes last because it ends this state: both events are out before Motion is entered.
        switcher.SetState(CharacterState.Motion);
    }

    private void OnTargetCatched() => switcher.SetState(CharacterState.AttackEnter);
}
