using System.Collections.Concurrent;

namespace Engine;

/// <summary>
/// Brings results of background work to the main thread, in the routines' place in the frame. Inside a frame it is
/// also the synchronization context: after <c>await Task.Run(…)</c> a method goes on right here.
/// </summary>
public sealed class MainThread(Log log) : SynchronizationContext
{
    private readonly ConcurrentQueue<(SendOrPostCallback Callback, object? State)> _posted = new();

    /// <summary>Runs an action on the main thread, in this frame or the next. May be called from any thread.</summary>
    public void Post(Action action) => Post(static action => ((Action)action!)(), action);

    public override void Post(SendOrPostCallback d, object? state) => _posted.Enqueue((d, state));

    public override void Send(SendOrPostCallback d, object? state) =>
        throw new NotSupportedException($"The main thread takes no calls that wait for it. Use {nameof(Post)}.");

    /// <summary>Makes the calling thread the main thread until the result is disposed.</summary>
    internal Visit Enter()
    {
        var visit = new Visit(Current);
        SetSynchronizationContext(this);
        return visit;
    }

    internal void RunPosted()
    {
        // What these post in turn waits for the next frame.
        for (var count = _posted.Count; count > 0 && _posted.TryDequeue(out var posted); count--)
            log.Guard(posted, static posted => posted.Callback(posted.State));
    }

    internal readonly struct Visit(SynchronizationContext? before) : IDisposable
    {
        public void Dispose() => SetSynchronizationContext(before);
    }
}
