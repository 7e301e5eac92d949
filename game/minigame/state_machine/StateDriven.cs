/*
 * Ticks one state machine from the frame and physics callbacks, while subclasses fill it through
 * At and Any. A subclass has to set the first state before the first frame, because the machine's
 * Update throws without one, whereas its FixedUpdate then does nothing.
 */
namespace Game.MiniGame;

using StateMachineSpace;

/// <summary>A component that owns a state machine and ticks it.</summary>
public abstract class StateDriven : Component
{
    protected StateMachine stateMachine { get; } = new();

    protected void At(IState from, IState to, Func<bool> condition) => stateMachine.AddTransition(from, to, new FuncPredicate(condition));

    protected void Any(IState to, Func<bool> condition) => stateMachine.AddAnyTransition(to, new FuncPredicate(condition));

    protected override void OnFrame() => stateMachine.Update();

    protected override void OnPhysicsStep() => stateMachine.FixedUpdate();
}
