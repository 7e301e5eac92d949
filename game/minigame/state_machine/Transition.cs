namespace StateMachineSpace;

public interface IPredicate
{
    bool Evaluate();
}

public sealed class FuncPredicate(Func<bool> func) : IPredicate
{
    public bool Evaluate() => func();
}

public interface ITransition
{
    IState To { get; }

    IPredicate Condition { get; }
}

public sealed record Transition(IState To, IPredicate Condition) : ITransition;
