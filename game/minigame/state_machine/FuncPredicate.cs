/*
 * Lets a plain delegate serve as a transition's condition, called afresh at every evaluation.
 */
namespace StateMachineSpace;

public sealed class FuncPredicate(Func<bool> func) : IPredicate
{
    public bool Evaluate() => func();
}
