/*
 * Bridges walking and shooting. Enter activates the weapon, switches the camera and starts a timer
 * that leads to Attack, while the inherited update already aims; losing the target first leads to
 * AttackExit instead.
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
        // If the target is lost after 0.2 seconds, a timer left alive would still force Attack at
        // 0.5, out of whatever state he is in by then.
        coroutineHandler.KillCoroutine(_attackEnterCoroutine);
    }

    private void OnTargetLost() => switcher.SetState(CharacterState.AttackExit);
}
