namespace Game.Core;

/// <summary>A machine of states that are only entered and left. It remembers the previous one.</summary>
public sealed class SimplifyStateMachine
{
    public BaseSimplifyState? CurrentState { get; set; }

    public BaseSimplifyState? PreviousState { get; set; }

    public void SetState(BaseSimplifyState newState)
    {
        if (ReferenceEquals(newState, CurrentState))
            return;

        CurrentState?.Exit();
        PreviousState = CurrentState;
        CurrentState = newState;
        newState.Enter();
    }
}
