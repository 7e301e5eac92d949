/*
 * Pairs a target state with the condition that opens it; the state being left is known only to the
 * machine.
 */
namespace StateMachineSpace;

public interface IPredicate
{
    bool Evaluate();
}

public interface ITransition
{
    IState To { get; }

    IPredicate Condition { get; }
}

public sealed record Transition(IState To, IPredicate Condition) : ITransition;
