namespace Game.Core;

/// <summary>A state that is only entered and left.</summary>
public abstract class BaseSimplifyState
{
    public virtual void Enter() { }

    public virtual void Exit() { }
}
