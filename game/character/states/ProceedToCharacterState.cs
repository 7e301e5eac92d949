namespace Game.Entity;

/// <summary>Follows the path that he was given, or rides along on a vehicle.</summary>
public sealed class ProceedToCharacterState(CharacterModel model, StateSwitcherCharacterView switcher, CoroutineHandler coroutineHandler)
    : BaseNeutralCharacterState(model, switcher, coroutineHandler)
{
    public override void Enter()
    {
        base.Enter();
        model.CallStartMoveEvent();
    }

    public override void Exit()
    {
        base.Exit();
        model.CallStopMoveEvent();
    }
}
