namespace Engine;

/// <summary>What a routine waits for before its next step. Every wait lasts until the next frame at least.</summary>
/// <example><code>
/// private IEnumerator&lt;Wait&gt; Reload()
/// {
///     yield return Wait.Seconds(_settings.ReloadTime);
///     _ammo = _settings.Capacity;
/// }
/// </code></example>
public readonly struct Wait
{
    private readonly WaitKind _kind;
    private readonly float _seconds;
    private readonly object? _subject;
    private readonly Tween _tween;

    private Wait(WaitKind kind, float seconds = 0, object? subject = null, Tween tween = default)
    {
        _kind = kind;
        _seconds = seconds;
        _subject = subject;
        _tween = tween;
    }

    public static Wait NextFrame => default;

    /// <summary>Until the end of the next physics step.</summary>
    public static Wait PhysicsStep => new(WaitKind.PhysicsStep);

    /// <summary>Until all other work of the frame is done, just before it is drawn.</summary>
    public static Wait EndOfFrame => new(WaitKind.EndOfFrame);

    /// <summary>Game time: stands still while the game is paused.</summary>
    public static Wait Seconds(float seconds) => new(WaitKind.Scaled, seconds);

    /// <summary>Real time: goes on while the game is paused.</summary>
    public static Wait RealSeconds(float seconds) => new(WaitKind.Real, seconds);

    /// <summary>Until the condition holds; it is tested once a frame.</summary>
    public static Wait Until(Func<bool> condition) => new(WaitKind.Condition, subject: condition);

    /// <summary>Until the tween has ended, whichever way.</summary>
    public static Wait For(Tween tween) => new(WaitKind.Tween, tween: tween);

    /// <summary>Until a routine, an asynchronous load or a similar operation is done.</summary>
    public static Wait For(IOperation operation) => new(WaitKind.Operation, subject: operation);

    /// <summary>Until all of them are done.</summary>
    public static Wait For(params IOperation[] operations) => new(WaitKind.Operations, subject: operations);

    /// <summary>Until background work has ended, whichever way.</summary>
    public static Wait For(Task task) => new(WaitKind.Task, subject: task);

    internal RoutinePhase Phase => _kind switch
    {
        WaitKind.PhysicsStep => RoutinePhase.PhysicsStep,
        WaitKind.EndOfFrame => RoutinePhase.EndOfFrame,
        _ => RoutinePhase.Frame,
    };

    /// <summary>Lasts no time at all.</summary>
    internal bool IsEmpty => _kind is WaitKind.Scaled or WaitKind.Real && _seconds <= 0;

    /// <summary>The moment on its own clock at which a wait for seconds ends.</summary>
    internal double EndsAt(Clock clock) => _seconds + (_kind == WaitKind.Real ? clock.RealNow : clock.Now);

    internal bool IsOver(Clock clock, double endsAt) => _kind switch
    {
        WaitKind.Scaled => clock.HasReached(endsAt),
        WaitKind.Real => clock.RealNow >= endsAt - Clock.Tolerance,
        WaitKind.Condition => ((Func<bool>)_subject!)(),
        WaitKind.Tween => !_tween.IsAlive(),
        WaitKind.Operation => ((IOperation)_subject!).IsDone,
        WaitKind.Operations => Array.TrueForAll((IOperation[])_subject!, static operation => operation.IsDone),
        WaitKind.Task => ((Task)_subject!).IsCompleted,
        _ => true,
    };

    private enum WaitKind
    {
        NextFrame,
        PhysicsStep,
        EndOfFrame,
        Scaled,
        Real,
        Condition,
        Tween,
        Operation,
        Operations,
        Task,
    }
}
