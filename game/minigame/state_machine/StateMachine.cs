namespace StateMachineSpace;

/// <summary>
/// The flight's state machine, which changes state by conditions. Add all transitions, call <see cref="SetState"/> once, then tick it.
/// States are known by their class: of two objects of one class, the first one stands for both.
/// </summary>
public sealed class StateMachine
{
    private readonly Dictionary<Type, StateNode> _nodes = [];
    private readonly List<ITransition> _anyTransitions = [];
    private StateNode? _current;

    private StateNode Current => _current ?? throw new InvalidOperationException($"The machine has no state yet. Call {nameof(SetState)} first.");

    /// <summary>Of several true conditions, the one added first wins.</summary>
    public void AddTransition(IState from, IState to, IPredicate condition) =>
        GetOrAddNode(from).Transitions.Add(new Transition(GetOrAddNode(to).State, condition));

    /// <summary>Tested in every state, before the state's own transitions.</summary>
    public void AddAnyTransition(IState to, IPredicate condition) => _anyTransitions.Add(new Transition(GetOrAddNode(to).State, condition));

    /// <summary>Enters the first state, without leaving any.</summary>
    public void SetState(IState state)
    {
        _current = NodeOf(state);
        _current.State.OnEnter();
    }

    /// <summary>Takes at most one transition. A new state gets its first update in the same call.</summary>
    public void Update()
    {
        if (GetTransition() is { } transition)
            ChangeState(transition.To);

        Current.State.Update();
    }

    public void FixedUpdate() => _current?.State.FixedUpdate();

    private static ITransition? FirstOpen(List<ITransition> transitions)
    {
        foreach (var transition in transitions)
        {
            if (transition.Condition.Evaluate())
                return transition;
        }

        return null;
    }

    private ITransition? GetTransition() => FirstOpen(_anyTransitions) ?? FirstOpen(Current.Transitions);

    private void ChangeState(IState state)
    {
        if (state == Current.State)
            return;

        var next = NodeOf(state);
        Current.State.OnExit();
        next.State.OnEnter();
        _current = next;
    }

    private StateNode NodeOf(IState state) => _nodes.GetValueOrDefault(state.GetType())
        ?? throw new InvalidOperationException($"{state.GetType().Name} is unknown to the machine. Add a transition from or to it first.");

    private StateNode GetOrAddNode(IState state)
    {
        if (!_nodes.TryGetValue(state.GetType(), out var node))
            _nodes.Add(state.GetType(), node = new StateNode(state));

        return node;
    }

    private sealed class StateNode(IState state)
    {
        public IState State { get; } = state;

        public List<ITransition> Transitions { get; } = [];
    }
}
