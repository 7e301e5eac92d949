/*
 * Shares walking, targeting and recovery rules among the fighting states. Input handlers live from
 * Enter to Exit, so overrides must call the base in both. Each update refreshes the overlap search
 * and then the aim.
 */
namespace Game.Entity;

/// <summary>The character fights: he walks by the stick, but with his eyes on the target.</summary>
public abstract class BaseAttackCharacterState(CharacterModel model, StateSwitcherCharacterView switcher, CoroutineHandler coroutineHandler)
    : BaseCharacterState(model, switcher, coroutineHandler)
{
    public override void Enter()
    {
        base.Enter();
        model.OnPlayerInput += OnPlayerInput;
        model.OnPlayerInputOver += Stop;

        // A Recovery boost lets him go on healing as he enters a fight, unless the derived state
        // stops it.
        if (!model.BoostHandler.TryGetBoostBy(BoostType.Recovery, out _))
            StopRecovering();
    }

    public override void LogicUpdate()
    {
        model.CallOverlapUpdateEvent();
        model.CallTargetAimEvent();
    }

    public override void Exit()
    {
        base.Exit();
        model.OnPlayerInput -= OnPlayerInput;
        model.OnPlayerInputOver -= Stop;
    }

    private void OnPlayerInput(Vector3 direction, float pressForce)
    {
        // A push exactly at the minimum counts as letting go. Above it, a standing character first
        // gets the start event, and is moved by later input once IsMotion is true.
        if (pressForce <= GameConfig.Instance.Character.Motion.MinMotionForce)
            Stop();
        else if (model.IsMotion)
            model.CallMoveAccordingEnemyEvent(direction, pressForce);
        else
            model.CallStartShootingEvent();
    }

    private void Stop()
    {
        // Weak input can repeat, so the stop event is raised just while he is in motion.
        if (model.IsMotion)
            model.CallStopShootingEvent();
    }
}
