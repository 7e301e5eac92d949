namespace Engine;

/// <summary>All tweens at work, by the phase in which they move, and the spare ones that wait to be used again.</summary>
internal sealed class RunningTweens
{
    private readonly List<RunningTween>[] _running = [[], [], []];
    private readonly List<RunningTween> _new = [];
    private readonly Dictionary<Type, Stack<RunningTween>> _spare = [];
    private long _lastId;

    public T Take<T>(Tweens service) where T : RunningTween, new()
    {
        var tween = _spare.TryGetValue(typeof(T), out var spare) && spare.TryPop(out var used) ? (T)used : new T();
        tween.Prepare(service, ++_lastId);
        tween.IsListed = true;
        _new.Add(tween);
        return tween;
    }

    public void Advance(TweenPhase phase)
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

    /// <summary>Does something to all free tweens of one target.</summary>
    public void ForEach(object target, Action<RunningTween> action)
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
