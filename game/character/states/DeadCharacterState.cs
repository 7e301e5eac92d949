using Game.Events;

namespace Game.Entity;

/// <summary>He is dead until the level restarts. After a delay, the level is told of the defeat.</summary>
public sealed class DeadCharacterState(CharacterModel model, StateSwitcherCharacterView switcher, CoroutineHandler coroutineHandler)
    : BaseCharacterState(model, switcher, coroutineHandler)
{
    private Routine? _defeat;

    public override void Enter()
    {
        base.Enter();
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

        // A character that was revived meanwhile has not lost.
        coroutineHandler.KillCoroutine(_defeat);
    }

    private void OnRestore() => switcher.SetState(CharacterState.AttackExit);
}
