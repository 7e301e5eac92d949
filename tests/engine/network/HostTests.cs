/*
 * Checks that a message sent to an object by name, even from another thread, waits until the next
 * step and then calls the method it names on the main thread.
 */
using Engine;

namespace Tests.Network;

public sealed class HostTests : IDisposable
{
    private readonly TestWorld _world = new();

    [Fact]
    public void A_message_from_any_thread_reaches_its_object_on_the_main_thread()
    {
        var desk = _world.Spawn<Desk>();
        desk.Object.Name = "[Desk]";
        var main = Environment.CurrentManagedThreadId;

        var host = new Thread(() => _world.World.Host.Send("[Desk]", "Consent", "yes"));
        host.Start();
        // Joining first makes sure that the message has been sent before the null check below.
        host.Join();
        _world.World.Host.Send("[Desk]", "Dance", "now");
        Assert.Null(desk.Answer);
        _world.Step();

        Assert.Equal(("yes", main), desk.Answer);
        Assert.Contains("Dance", Assert.Single(_world.Logged).Text);
    }

    public void Dispose() => _world.Dispose();

    private sealed class Desk : Component
    {
        public (string, int)? Answer { get; private set; }

        public void Consent(string answer) => Answer = (answer, Environment.CurrentManagedThreadId);
    }
}
