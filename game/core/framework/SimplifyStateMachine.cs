namespace Game.Core;

/// <summary>A state that is only entered and left.</summary>
public abstract class BaseSimplifyState
{
    public virtual void Enter() { }

    public virtual void Exit() { }
}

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
