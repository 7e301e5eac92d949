namespace Game.Core;

/// <summary>Remembers where it came from.</summary>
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
