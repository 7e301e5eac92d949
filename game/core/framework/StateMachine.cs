namespace Game.Core;

public interface IState;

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
