namespace Engine;

public enum RoutinePhase
{
    PhysicsStep,
    Frame,
    EndOfFrame,
}

/// <summary>Runs the step-by-step routines of components, and wakes asynchronous methods.</summary>
public sealed class Routines(World world)
{
    private readonly List<Waiter>[] _waiters = [[], [], []];

    /// <summary>Starts a routine and runs it up to its first wait. On an inactive object, or for a destroyed component, it ends before it begins.</summary>
    public Routine Start(Component owner, IEnumerator<Wait> steps)
    {
        var routine = new Routine(owner, steps);

        if (owner.Object.IsActive && owner.IsAlive())
        {
            Remember(routine);
            routine.Step();
        }
        else
        {
            world.Log.Warning($"{routine}: not started, because the {(owner.IsAlive() ? "object is switched off. Switch it on first." : "component is destroyed.")}");
            routine.Stop();
        }

        return routine;
    }

    /// <summary>
    /// For asynchronous methods: <c>await World.Routines.Pause(Wait.Seconds(2), token)</c>. Cancelling ends the wait
    /// early with an <see cref="OperationCanceledException"/>. A pause of 0 seconds is none.
    /// </summary>
    public Pause Pause(Wait wait, CancellationToken cancellation = default) => new(world, wait, cancellation);

    internal void StopAll(Component owner)
    {
        while (owner.NewestRoutine is { } routine)
            routine.Stop();
    }

    internal void Enlist(Waiter waiter, RoutinePhase phase) => _waiters[(int)phase].Add(waiter);

    /// <summary>Resumes every routine whose wait is over, in the order in which the waits began.</summary>
    internal void Resume(RoutinePhase phase)
    {
        var waiters = _waiters[(int)phase];
        var count = waiters.Count;
        var kept = 0;

        for (var i = 0; i < count; i++)
        {
            var waiter = waiters[i];

            if (!waiter.IsDone && waiter.Poll())
                waiters[kept++] = waiter;
        }

        waiters.RemoveRange(kept, count - kept);
    }

    internal void Forget(Routine routine)
    {
        if (routine.Newer is not null)
            routine.Newer.Older = routine.Older;
        else if (routine.Owner.NewestRoutine == routine)
            routine.Owner.NewestRoutine = routine.Older;

        if (routine.Older is not null)
            routine.Older.Newer = routine.Newer;
    }

    private static void Remember(Routine routine)
    {
        routine.Older = routine.Owner.NewestRoutine;
        routine.Owner.NewestRoutine = routine;

        if (routine.Older is not null)
            routine.Older.Newer = routine;
    }
}
