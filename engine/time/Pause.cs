/*
 * Serves as both awaitable and awaiter for a Wait. An empty wait or a cancelled token skips
 * suspension; otherwise OnCompleted enlists the pause, a later poll calls Resume or Fail, and the
 * continuation then reaches GetResult, which returns or throws.
 */
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>A wait that an asynchronous method awaits. The method goes on in a later frame, on the main thread.</summary>
public sealed class Pause : Waiter, INotifyCompletion
{
    private readonly Wait _wait;
    private readonly CancellationToken _cancellation;
    private Exception? _failure;
    private Action? _goOn;

    internal Pause(World world, Wait wait, CancellationToken cancellation)
        : base(world)
    {
        _wait = wait;
        _cancellation = cancellation;
        IsDone = wait.IsEmpty;
    }

    public bool IsCompleted => IsDone || _cancellation.IsCancellationRequested;

    public Pause GetAwaiter() => this;

    public void OnCompleted(Action continuation)
    {
        _goOn = continuation;
        Begin(_wait);
    }

    public void GetResult()
    {
        // An exception from the wait's condition surfaces here, inside the awaiting method, and
        // goes before cancellation.
        if (_failure is not null)
            throw _failure;

        _cancellation.ThrowIfCancellationRequested();
    }

    /// <summary>
    /// Ends the wait at the next poll of its phase, not at the moment of cancelling.
    /// </summary>
    private protected override bool IsInterrupted => _cancellation.IsCancellationRequested;

    private protected override void Resume()
    {
        IsDone = true;
        _goOn!();
    }

    private protected override void Fail(Exception exception)
    {
        _failure = exception;
        Resume();
    }
}
