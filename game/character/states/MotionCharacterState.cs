/*
 * Runs the character while nothing else occupies him. Each frame the base class has enemies looked
 * for, and loot follows only if he stands still and this state is still the current one. The
 * findings come back as model events, which set AttackEnter, Loot or FailedLoot.
 */
namespace Game.Entity;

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
    /// Comes when the tool's level is below the object's: level 1 fails at a level 2 object, while
    /// level 2 leads to Loot.
    /// </summary>
    private void OnLootFailed() => switcher.SetState(CharacterState.FailedLoot);
}
