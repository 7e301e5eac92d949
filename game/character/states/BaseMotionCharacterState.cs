namespace Game.Entity;

/// <summary>
/// The character walks by the stick: the first push starts him, and the next ones move him.
/// <see cref="CharacterModel.IsMotion"/> remembers whether he is under way, so that he walks on from one state to the next.
/// </summary>
public abstract class BaseMotionCharacterState(CharacterModel model, StateSwitcherCharacterView switcher, CoroutineHandler coroutineHandler)
    : BaseNeutralCharacterState(model, switcher, coroutineHandler)
{
    /// <summary>Where the stick pointed last in this state.</summary>
    protected Vector3 Direction { get; private set; }

    public override void Enter()
    {
        base.Enter();
        model.OnPlayerInput += OnPlayerInput;
        model.OnPlayerInputOver += Stop;
    }

    public override void LogicUpdate() => model.CallOverlapUpdateEvent();

    public override void Exit()
    {
        base.Exit();
        model.OnPlayerInput -= OnPlayerInput;
        model.OnPlayerInputOver -= Stop;
    }

    private void OnPlayerInput(Vector3 direction, float pressForce)
    {
        if (pressForce <= GameConfig.Instance.Character.Motion.MinMotionForce)
        {
            Stop();
            return;
        }

        Direction = direction;

        if (model.IsMotion)
            model.CallMoveToEvent(direction, pressForce);
        else
            model.CallStartMoveEvent();
    }

    private void Stop()
    {
        if (model.IsMotion)
            model.CallStopMoveEvent();
    }
}
