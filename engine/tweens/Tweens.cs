using System.Numerics;

namespace Engine;

/// <summary>Moves values over time. Most tweens start at their target, as in <c>transform.TweenScale(1.2f, 0.3f)</c>.</summary>
public sealed class Tweens(World world)
{
    private readonly List<RunningTween>[] _running = [[], [], []];
    private readonly List<RunningTween> _new = [];
    private readonly Dictionary<Type, Stack<RunningTween>> _spare = [];
    private long _lastId;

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
    public void Kill(object target) => ForEach(target, static tween => tween.Kill());

    /// <summary>Completes all tweens of one target, except those in sequences.</summary>
    public void Complete(object target) => ForEach(target, static tween => tween.Complete(silently: false));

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

    internal T Take<T>() where T : RunningTween, new()
    {
        var tween = _spare.TryGetValue(typeof(T), out var spare) && spare.TryPop(out var used) ? (T)used : new T();
        tween.Prepare(this, ++_lastId);
        tween.IsListed = true;
        _new.Add(tween);
        return tween;
    }

    internal void Advance(TweenPhase phase)
    {
        foreach (var tween in _new)
            _running[(int)tween.Settings.Phase].Add(tween);

        _new.Clear();

        var running = _running[(int)phase];
        var kept = 0;

        // What a callback starts is new, and waits for the next update.
        for (var i = 0; i < running.Count; i++)
        {
            var tween = running[i];

            if (tween.IsFree && tween.Settings.Phase == phase)
                tween.Advance();

            if (!tween.IsFree)
                Unlist(tween);
            else if (tween.Settings.Phase == phase)
                running[kept++] = tween;
            else
                _new.Add(tween);
        }

        running.RemoveRange(kept, running.Count - kept);
    }

    private Tween Send<T>(T from, T to, float seconds, Action<T> set) where T : struct
    {
        var tween = Take<ValueTween<Action<T>, T>>();
        tween.Aim(set, static _ => default, static (set, now) => set(now), to, seconds);
        tween.StartFrom(from);
        return new Tween(tween);
    }

    private void ForEach(object target, Action<RunningTween> action)
    {
        foreach (var list in _running)
            Match(list);

        Match(_new);

        void Match(List<RunningTween> list)
        {
            // A callback may start new tweens meanwhile; those are left alone.
            for (int i = 0, count = list.Count; i < count; i++)
            {
                if (list[i].IsFree && list[i].Settings.Target == target)
                    action(list[i]);
            }
        }
    }

    private void Unlist(RunningTween tween)
    {
        tween.IsListed = false;

        // A member of a sequence is used again when the sequence has ended.
        if (tween.Id == 0)
            Recycle(tween);
    }

    private void Recycle(RunningTween tween)
    {
        if (tween is RunningSequence sequence)
        {
            foreach (var member in sequence.Members)
            {
                member.Kill();

                if (!member.IsListed)
                    Recycle(member);
            }
        }

        tween.Clear();

        if (!_spare.TryGetValue(tween.GetType(), out var spare))
            _spare.Add(tween.GetType(), spare = new Stack<RunningTween>());

        spare.Push(tween);
    }
}
