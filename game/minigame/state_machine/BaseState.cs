namespace StateMachineSpace;

public interface IState
{
    void OnEnter();

    void Update();

    void FixedUpdate();

    void OnExit();
}

/// <summary>A state that does nothing; override what you need.</summary>
public abstract class BaseState : IState
{
    public virtual void OnEnter() { }

    public virtual void OnExit() { }

    public virtual void FixedUpdate() { }

    public virtual void Update() { }
}
