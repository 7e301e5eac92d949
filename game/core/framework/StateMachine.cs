namespace Game.Core;

public interface IState;

/// <summary>One state of a machine that its owner drives every frame.</summary>
public class BaseState : IState
{
    public virtual void Enter() { }

    /// <summary>May switch the machine; the frame's <see cref="LogicUpdate"/> then runs on the new state.</summary>
    public virtual void HandleInput() { }

    public virtual void LogicUpdate() { }

    public virtual void PhysicsUpdate() { }

    public virtual void LateLogicUpdate() { }

    public virtual void Exit() { }
}

public sealed class StateMachine
{
    public BaseState? CurrentState { get; set; }

    /// <summary>Leaves the current state and enters another one; nothing happens if it is the same.</summary>
    public void SetState(BaseState newState)
    {
        if (ReferenceEquals(newState, CurrentState))
            return;

        CurrentState?.Exit();
        CurrentState = newState;
        newState.Enter();
    }

    public void SetState(IState newState) => SetState((BaseState)newState);
}
