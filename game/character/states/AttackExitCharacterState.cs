/*
 * Gives the character a short wait between the fight and plain motion. Enter returns the camera to
 * following and starts a timer; when it runs out, the weapon is put away and Motion begins, but a
 * target caught earlier leads back to AttackEnter.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>He walks on with the gun still in his hand, and puts it away unless another enemy comes into reach.</summary>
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

        // In the fight he faced the target, so while walking he has to turn back to his own
        // direction.
        if (model.IsMotion)
            model.CallSmoothRotateToEvent(Direction);

        _attackExitCoroutine = coroutineHandler.DelayedCoroutine(PutAwaySeconds, OnPutAway);
        model.OnTargetCatched += OnTargetCatched;
    }

    public override void Exit()
    {
        base.Exit();
        model.OnTargetCatched -= OnTargetCatched;
        // A target caught after 0.3 seconds cancels the timer, so OnPutAway does not deactivate
        // the gun in the middle of the new fight.
        coroutineHandler.KillCoroutine(_attackExitCoroutine);
    }

    private void OnPutAway()
    {
        model.CallWeaponDeactivateEvent();
        model.CallAttackStageExitEvent();
        switcher.SetState(CharacterState.Motion);
    }

    private void OnTargetCatched() => switcher.SetState(CharacterState.AttackEnter);
}
