/*
 * Sets out the rules of the event bus: the order of listeners, changes during a raise, nested
 * raises and exceptions. The listeners write to _heard, whose order is what the tests compare. The
 * bus is static, so Dispose resets it to keep listeners from reaching the next test.
 */
using Game.Events;

namespace Tests.Core;

public sealed class EventBusTests : IDisposable
{
    private readonly List<string> _heard = [];

    [Fact]
    public void Listeners_run_in_order_and_one_removal_takes_the_earliest_registration()
    {
        EventHolder<Call>.AddListener(First);
        EventHolder<Call>.AddListener(Second);
        EventHolder<Call>.AddListener(First);
        EventHolder<Call>.CallEvent(new Call("a"));
        Assert.Equal(["first a", "second a", "first a"], _heard);

        _heard.Clear();
        EventHolder<Call>.RemoveListener(First);
        EventHolder<Call>.CallEvent(new Call("b"));
        Assert.Equal(["second b", "first b"], _heard);
    }

    [Fact]
    public void A_raise_runs_over_the_listeners_that_were_there_when_it_began()
    {
        EventHolder<Call>.AddListener(Changing);
        EventHolder<Call>.AddListener(First);

        EventHolder<Call>.CallEvent(new Call("a"));
        Assert.Equal(["changing a", "first a"], _heard);

        _heard.Clear();
        EventHolder<Call>.CallEvent(new Call("b"));
        Assert.Equal(["changing b", "second b"], _heard);

        void Changing(Call call)
        {
            _heard.Add($"changing {call.Name}");

            // Changes the listeners during the first raise only. That raise still reaches First
            // and not yet Second; the next one shows the new list.
            if (call.Name != "a")
                return;

            EventHolder<Call>.RemoveListener(First);
            EventHolder<Call>.AddListener(Second);
        }
    }

    [Fact]
    public void A_nested_raise_ends_first_and_its_payload_is_the_last_one()
    {
        EventHolder<Call>.AddListener(call =>
        {
            if (call.Name == "outer")
                EventHolder<Call>.CallEvent(new Call("inner"));
        });
        EventHolder<Call>.AddListener(First);

        EventHolder<Call>.CallEvent(new Call("outer"));
        // Instant notification hands over the stored payload. It is "inner", because a raise
        // stores its payload when it begins and the outer one doesn't put its own back when it
        // goes on.
        EventHolder<Call>.AddListener(Second, instantNotify: true);

        Assert.Equal(["first inner", "first outer", "second inner"], _heard);
    }

    [Fact]
    public void What_a_listener_throws_ends_the_raise_and_reaches_the_raiser()
    {
        EventHolder<Call>.AddListener(_ => throw new InvalidOperationException());
        EventHolder<Call>.AddListener(First);

        Assert.Throws<InvalidOperationException>(() => EventHolder<Call>.CallEvent(new Call("a")));
        // First is registered after the thrower, so the exception keeps the call from reaching it.
        Assert.Empty(_heard);
    }

    public void Dispose() => EventHolders.Reset();

    private void First(Call call) => _heard.Add($"first {call.Name}");

    private void Second(Call call) => _heard.Add($"second {call.Name}");

    private sealed record Call(string Name);
}
