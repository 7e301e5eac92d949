/*
 * Holds the character at an object whose level is above his tool's until he moves or an enemy is
 * caught. Exit raises the failed-loot-over event whichever way he leaves, and ToolCharacterView
 * answers it by putting the tool away.
 */
namespace Game.Entity;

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
        model.CallLootFailedOverEvent();
    }

    private void OnStartMove()
    {
        // Puts the tool away at once; the event from Exit then finds it no longer in the hand and
        // changes nothing.
        model.CallLootOverEvent(isImmediately: true);
        switcher.SetState(CharacterState.Motion);
    }

    private void OnTargetCatched() => switcher.SetState(CharacterState.AttackEnter);
}
