/*
 * Covers what the character does outside a fight. Motion is the hub: an object found nearby leads
 * to Loot or FailedLoot, and both lead back to Motion when he steps away. A caught enemy sends him
 * from any of these three to AttackEnter, while None and ProceedTo subscribe neither to the stick
 * nor to caught targets. Dead stops the healing and, unless he leaves that state first, reports
 * the defeat after a delay.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>Waits for whoever directs him; the stick counts for nothing.</summary>
public sealed class NoneCharacterState(CharacterModel model, StateSwitcherCharacterView switcher, CoroutineHandler coroutineHandler)
    : BaseNeutralCharacterState(model, switcher, coroutineHandler);

/// <summary>Walks about. Standing still, he looks for something to gather.</summary>
public sealed class MotionCharacterState(CharacterModel model, StateSwitcherCharacterView switcher, CoroutineHandler coroutineHandler)
    : BaseMotionCharacterState(model, switcher, coroutineHandler)
{
    public override void Enter()
    {
        base.Enter();
        model.OnTargetCatched += OnTargetCatched;
        model.OnLootCatched += OnLootCatched;
        model.OnLootFailed += OnLootFailed;
        model.CallMotionEnterEvent();
    }

    /// <summary>
    /// Enemies come before loot: the base call raises the overlap update, whose handler may already
    /// have set AttackEnter when it returns.
    /// </summary>
    public override void LogicUpdate()
    {
        base.LogicUpdate();

        // An enemy may just have ended this state.
        if (!model.IsMotion && switcher.StateMachine.CurrentState == this)
            model.CallOverlapLootEvent();
    }

    public override void Exit()
    {
        base.Exit();
        model.OnTargetCatched -= OnTargetCatched;
        model.OnLootCatched -= OnLootCatched;
        model.OnLootFailed -= OnLootFailed;
    }

    private void OnTargetCatched() => switcher.SetState(CharacterState.AttackEnter);

    private void OnLootCatched() => switcher.SetState(CharacterState.Loot);

    /// <summary>
    /// An equal level is enough to gather: a level 3 tool takes a level 3 object, and a level 2
    /// tool ends up here.
    /// </summary>
    private void OnLootFailed() => switcher.SetState(CharacterState.FailedLoot);
}

/// <summary>Strikes until the object is broken or he has something better to do.</summary>
public sealed class LootCharacterState(CharacterModel model, StateSwitcherCharacterView switcher, CoroutineHandler coroutineHandler)
    : BaseMotionCharacterState(model, switcher, coroutineHandler)
{
    public override void Enter()
    {
        base.Enter();
        model.OnStartMove += OnStartMove;
        model.OnLootDestroyed += OnLootDestroyed;
        model.OnTargetCatched += OnTargetCatched;
    }

    public override void Exit()
    {
        base.Exit();
        model.OnStartMove -= OnStartMove;
        model.OnLootDestroyed -= OnLootDestroyed;
        model.OnTargetCatched -= OnTargetCatched;
    }

    /// <summary>
    /// He gathers standing still, so the first push of the stick comes as a start and not as a
    /// move.
    /// </summary>
    private void OnStartMove() => Leave(CharacterState.Motion, isImmediately: true);

    private void OnLootDestroyed() => Leave(CharacterState.Motion, isImmediately: false);

    private void OnTargetCatched() => Leave(CharacterState.AttackEnter, isImmediately: false);

    /// <summary>
    /// The model hears of the end before the next state is entered. With false, the tool stays in
    /// the hand for another 0.25 seconds, and loot caught within that time cancels the delay, so
    /// that the tool isn't taken from him again.
    /// </summary>
    private void Leave(CharacterState next, bool isImmediately)
    {
        model.CallLootOverEvent(isImmediately);
        switcher.SetState(next);
    }
}

/// <summary>Finds out that this takes a better tool, and stands there until he walks on.</summary>
public sealed class FailedLootCharacterState(CharacterModel model, StateSwitcherCharacterView switcher, CoroutineHandler coroutineHandler)
    : BaseMotionCharacterState(model, switcher, coroutineHandler)
{
    public override void Enter()
    {
        base.Enter();
        model.OnStartMove += OnStartMove;
        model.OnTargetCatched += OnTargetCatched;
    }

    public override void Exit()
    {
        base.Exit();
        model.OnStartMove -= OnStartMove;
        model.OnTargetCatched -= OnTargetCatched;
        // Stands in Exit and not in the handlers, so that death or an order from the switcher also
        // puts the tool away.
        model.CallLootFailedOverEvent();
    }

    private void OnStartMove()
    {
        // ToolCharacterView clears its in-hand flag here, so the second request, from Exit, does
        // nothing.
        model.CallLootOverEvent(isImmediately: true);
        switcher.SetState(CharacterState.Motion);
    }

    private void OnTargetCatched() => switcher.SetState(CharacterState.AttackEnter);
}

/// <summary>Follows the path that he was given.</summary>
public sealed class ProceedToCharacterState(CharacterModel model, StateSwitcherCharacterView switcher, CoroutineHandler coroutineHandler)
    : BaseNeutralCharacterState(model, switcher, coroutineHandler)
{
    public override void Enter()
    {
        base.Enter();
        // Movement is started here and stopped in Exit, since no stick input reaches this state to
        // do either.
        model.CallStartMoveEvent();
    }

    public override void Exit()
    {
        base.Exit();
        model.CallStopMoveEvent();
    }
}

/// <summary>Lies there until the level begins anew.</summary>
public sealed class DeadCharacterState(CharacterModel model, StateSwitcherCharacterView switcher, CoroutineHandler coroutineHandler)
    : BaseCharacterState(model, switcher, coroutineHandler)
{
    /// <summary>
    /// Kept so that Exit can cancel a report that is still pending.
    /// </summary>
    private Routine? _defeat;

    public override void Enter()
    {
        base.Enter();
        // The recovery routine outlives the state that started it, so it has to be ended here;
        // Start then refuses a new one while health is zero.
        StopRecovering();
        model.OnRestore += OnRestore;
        _defeat = coroutineHandler.DelayedCoroutine(
            GameConfig.Instance.General.DeadDelay,
            static () => EventHolder<CharacterEvents.OnCharacterHealthOver>.CallEvent(new()));
    }

    public override void Exit()
    {
        base.Exit();
        model.OnRestore -= OnRestore;

        // Who is on his feet again has not lost.
        coroutineHandler.KillCoroutine(_defeat);
    }

    /// <summary>
    /// AttackExit turns the camera back to following, puts the gun away and leads to Motion after
    /// half a second, unless a target is caught before.
    /// </summary>
    private void OnRestore() => switcher.SetState(CharacterState.AttackExit);
}
