/*
 * Blends a value of the target from From to To and hands it to a setter. Aim comes first, as it
 * supplies the getter and setter; Begin settles From and To after the delay, and Show then runs At
 * and Write on each move. Subclasses override At to shape the value, or Write to place it.
 */
namespace Engine;

/// <summary>Moves one value of a target.</summary>
internal class ValueTween<TTarget, T> : RunningTween where TTarget : class
{
    private TTarget _target = null!;
    private Func<TTarget, T> _get = null!;
    private Action<TTarget, T> _set = null!;
    private float _seconds;
    private bool _isFromGiven;
    private double _shift;
    private T _last = default!;

    public override double PassLength => _seconds;

    protected TTarget Target => _target;

    protected T From { get; private set; } = default!;

    protected T To { get; set; } = default!;

    public void Aim(TTarget target, Func<TTarget, T> get, Action<TTarget, T> set, T to, float seconds)
    {
        _target = target;
        _get = get;
        _set = set;
        _seconds = Math.Max(seconds, 0);
        To = to;
        Settings.Target = target;
    }

    public void StartFrom(T from)
    {
        From = from;
        _isFromGiven = true;
    }

    public override void Clear()
    {
        base.Clear();
        _target = null!;
        _get = null!;
        _set = null!;
        _isFromGiven = false;
        _shift = 0;
        From = To = _last = default!;
    }

    /// <summary>
    /// Three incremental loops shift by 3 lengths for each pass of the sequence, an even number of
    /// yoyo loops by none.
    /// </summary>
    public override void Shift(double passes) => _shift += passes * Gain;

    protected override void Begin()
    {
        if (!_isFromGiven)
            From = _get(_target);

        // Needs From, so it follows the read: From 10 and To 5 make To 15.
        if (Settings.IsRelative)
            To = Mixing<T>.Own.Add(From, To, 1);

        _last = From;
    }

    protected sealed override void Show(double progress, TweenManner manner)
    {
        var passes = _shift + (Settings.LoopKind == LoopKind.Incremental ? Pass : 0);
        var value = At(Pace(progress), passes);

        if (Settings.IsShared)
        {
            // Adds only the change since the last move, which leaves what others added in place:
            // going from 3 to 5 turns a present 10 into 12.
            var share = Mixing<T>.Own.Add(value, _last, -1);
            _last = value;
            value = Mixing<T>.Own.Add(_get(_target), share, 1);
        }

        Write(value);
    }

    protected T Read() => _get(_target);

    protected virtual void Write(T value) => _set(_target, value);

    /// <summary>The value part of the way along, after so many whole lengths.</summary>
    protected virtual T At(double way, double passes) =>
        way + passes == 1 ? To : Mixing<T>.Own.Blend(From, To, way + passes);
}
