namespace Engine;

/// <summary>
/// Several tweens on one time line. A member keeps its own delay, loops and callbacks, but from now on it moves with
/// the sequence, on the sequence's clock, and its own handle does nothing any more.
/// </summary>
/// <example><code>
/// World.Tweens.Sequence()
///     .Append(icon.TweenScale(1.2f, 0.1f))
///     .Join(icon.TweenAlpha(1, 0.1f))
///     .Wait(1)
///     .Call(Land);
/// </code></example>
public readonly struct Sequence : ITween
{
    private readonly Tween _tween;

    internal Sequence(RunningSequence running) => _tween = new Tween(running);

    RunningTween? ITween.Running => Running;

    private RunningSequence? Running => (RunningSequence?)_tween.Running;

    public static implicit operator Tween(Sequence sequence) => sequence._tween;

    /// <summary>Plays the tween after everything added so far.</summary>
    public Sequence Append<T>(T tween) where T : struct, ITween => Insert(Running?.PassLength ?? 0, tween);

    /// <summary>Plays the tween together with the one added last.</summary>
    public Sequence Join<T>(T tween) where T : struct, ITween => Insert(Running?.LastStart ?? 0, tween);

    /// <summary>Plays the tween from so many seconds after the beginning.</summary>
    public Sequence Insert<T>(double seconds, T tween) where T : struct, ITween
    {
        if (tween.Running is { } member)
            Running?.Add(seconds, member);

        return this;
    }

    /// <summary>Adds a pause at the end; it comes again in each loop.</summary>
    public Sequence Wait(float seconds)
    {
        Running?.Extend(seconds);
        return this;
    }

    /// <summary>Calls back after everything added so far.</summary>
    public Sequence Call(Action callback) => CallAt(Running?.PassLength ?? 0, callback);

    /// <summary>
    /// Calls back each time the sequence passes this moment, on the way back too. Where a yoyo turns round it is
    /// called once.
    /// </summary>
    public Sequence CallAt(double seconds, Action callback)
    {
        Running?.Add(seconds, callback);
        return this;
    }
}
