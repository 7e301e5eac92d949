/*
 * Keeps the character at a lootable and listens for three events that end the gathering: his own
 * step, the object's destruction and a caught enemy. Each goes through Leave, which reports the
 * end to the model and then sets the next state. The damage is dealt in ToolCharacterView.
 */
namespace Game.Entity;

/// <summary>He strikes a lootable until it is broken, he walks off, or an enemy comes into range.</summary>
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

    private void OnStartMove() => Leave(CharacterState.Motion, isImmediately: true);

    private void OnLootDestroyed() => Leave(CharacterState.Motion, isImmediately: false);

    private void OnTargetCatched() => Leave(CharacterState.AttackEnter, isImmediately: false);

    /// <summary>
    /// The flag tells ToolCharacterView when to put the tool away: true at once, false after 0.25
    /// seconds.
    /// </summary>
    private void Leave(CharacterState next, bool isImmediately)
    {
        model.CallLootOverEvent(isImmediately);
        switcher.SetState(next);
    }
}
