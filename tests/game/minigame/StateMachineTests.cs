/*
 * Checks the order in which StateMachine calls its states. The states write each call into one
 * shared list, so a test compares the whole sequence at once, including calls that must not
 * happen.
 */
using StateMachineSpace;

namespace Tests.MiniGame;

public sealed class StateMachineTests
{
    private static readonly FuncPredicate Always = new(() => true);

    private readonly List<string> _calls = [];
    private readonly StateMachine _machine = new();

    [Fact]
    public void The_first_true_transition_is_taken_in_an_update_and_leads_to_the_first_state_of_its_class()
    {
        var start = new Noted<int>("start", _calls);
        // This transition is never true, but it makes "next" the first known state of its class.
        // The true one to "twin" therefore enters "next", and "late" comes too late to be taken.
        _machine.AddTransition(start, new Noted<bool>("next", _calls), new FuncPredicate(() => false));
        _machine.AddTransition(start, new Noted<bool>("twin", _calls), Always);
        _machine.AddTransition(start, new Noted<char>("late", _calls), Always);

        _machine.SetState(start);
        // A fixed update steps the state without trying its transitions, so "step start" is noted
        // before "exit start".
        _machine.FixedUpdate();
        _machine.Update();

        Assert.Equal(["enter start", "step start", "exit start", "enter next", "update next"], _calls);
    }

    [Fact]
    public void An_any_transition_comes_first_and_holds_its_state_without_entering_it_again()
    {
        var (start, idle) = (new Noted<int>("start", _calls), new Noted<bool>("idle", _calls));
        _machine.AddTransition(start, new Noted<char>("other", _calls), Always);
        _machine.AddTransition(idle, start, Always);
        // Added last, it still wins over the true transition from "start" to "other", and over the
        // one that leads from "idle" back to "start".
        _machine.AddAnyTransition(idle, Always);

        _machine.SetState(start);
        _machine.Update();
        _machine.Update();

        Assert.Equal(["enter start", "exit start", "enter idle", "update idle", "update idle"], _calls);
    }

    [Fact]
    public void Unknown_states_and_an_update_before_the_first_state_are_refused()
    {
        // A state becomes known by being part of a transition, and this one is in none.
        Assert.Throws<InvalidOperationException>(() => _machine.SetState(new Noted<int>("stranger", _calls)));
        Assert.Throws<InvalidOperationException>(_machine.Update);
    }

    /// <typeparam name="TKind">Only makes the classes differ.</typeparam>
    private sealed class Noted<TKind>(string name, List<string> calls) : BaseState
    {
        public override void OnEnter() => calls.Add($"enter {name}");

        public override void OnExit() => calls.Add($"exit {name}");

        public override void Update() => calls.Add($"update {name}");

        public override void FixedUpdate() => calls.Add($"step {name}");
    }
}
