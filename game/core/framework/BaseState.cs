namespace Game.Core;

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
