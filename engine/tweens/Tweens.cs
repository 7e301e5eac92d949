using System.Numerics;

namespace Engine;

/// <summary>Moves values over time. Most tweens start at their target, as in <c>transform.TweenScale(1.2f, 0.3f)</c>.</summary>
public sealed class Tweens(World world)
{
    private readonly RunningTweens _running = new();

    internal Clock Clock => world.Time;

    internal Log Log => world.Log;

    /// <summary>What shakes draw from, so that they don't disturb the draws of the game.</summary>
    internal RandomSource Random { get; } = new(world.Options.Seed);

    /// <summary>Plays several tweens on one time line.</summary>
    public Sequence Sequence()
    {
        var sequence = Take<RunningSequence>();
        sequence.Settings.Ease = Ease.Linear;
        return new Sequence(sequence);
    }

    /// <summary>Calls back once, after so many seconds.</summary>
    public Tween Call(float afterSeconds, Action callback) => Sequence().After(afterSeconds).OnDone(callback);

    /// <summary>Moves a value from where it is.</summary>
    public Tween Float(Func<float> get, Action<float> set, float to, float seconds) =>
        Value((get, set).ToTuple(), static value => value.Item1(), static (value, now) => value.Item2(now), to, seconds);

    /// <summary>Sends every value on the way from one number to another, the first one with the next update.</summary>
    public Tween Float(float from, float to, float seconds, Action<float> set) => Send(from, to, seconds, set);

    /// <summary>Counts from one whole number to another, rounding to the nearest.</summary>
    public Tween Int(int from, int to, float seconds, Action<int> set) => Send(from, to, seconds, set);

    /// <summary>
    /// Moves a value of a target, with which the tween ends. Static functions keep it free of garbage:
    /// <c>World.Tweens.Value(lamp, static lamp => lamp.Power, static (lamp, power) => lamp.Power = power, 1, 0.5f)</c>.
    /// </summary>
    /// <param name="from">Set at once; without it the tween starts from what it finds when its delay is over.</param>
    public Tween Value<TTarget, T>(TTarget target, Func<TTarget, T> get, Action<TTarget, T> set, T to, float seconds, T? from = null)
        where TTarget : class
        where T : struct
    {
        var tween = Take<ValueTween<TTarget, T>>();
        tween.Aim(target, get, set, to, seconds);

        if (from is { } start)
        {
            tween.StartFrom(start);
            set(target, start);
        }

        return new Tween(tween);
    }

    /// <summary>Kills all tweens of one target, except those in sequences.</summary>
    public void Kill(object target) => _running.ForEach(target, static tween => tween.Kill());

    /// <summary>Completes all tweens of one target, except those in sequences.</summary>
    public void Complete(object target) => _running.ForEach(target, static tween => tween.Complete(silently: false));

    internal Tween Path<TTarget>(
        TTarget target,
        Func<TTarget, Vector3> getPosition,
        Action<TTarget, Vector3> setPosition,
        Func<TTarget, Quaternion> getRotation,
        Action<TTarget, Quaternion> setRotation,
        ReadOnlySpan<Vector3> points,
        float seconds,
        PathStyle style)
        where TTarget : class
    {
        var tween = Take<PathTween<TTarget>>();
        tween.Aim(target, getPosition, setPosition, default, seconds);
        tween.Follow(points, style, getRotation, setRotation);
        return new Tween(tween);
    }

    internal Tween Chase<TTarget>(
        TTarget target, Func<TTarget, Vector3> get, Action<TTarget, Vector3> set, Func<Vector3> goal, float speed, float reach)
        where TTarget : class
    {
        var tween = Take<ChaseTween<TTarget>>();
        tween.Aim(target, get, set, default, 0);
        tween.Chase(goal, speed, reach);
        return new Tween(tween).In(TweenPhase.Late);
    }

    internal T Take<T>() where T : RunningTween, new() => _running.Take<T>(this);

    internal void Advance(TweenPhase phase) => _running.Advance(phase);

    private Tween Send<T>(T from, T to, float seconds, Action<T> set) where T : struct
    {
        var tween = Take<ValueTween<Action<T>, T>>();
        tween.Aim(set, static _ => default, static (set, now) => set(now), to, seconds);
        tween.StartFrom(from);
        return new Tween(tween);
    }
}
