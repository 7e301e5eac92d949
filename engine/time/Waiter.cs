namespace Engine;

/// <summary>Code that goes on when a wait is over: a routine, or a method that awaits a pause.</summary>
public abstract class Waiter : IOperation
{
    private readonly World _world;
    private Wait _wait;
    private double _endsAt;
    private long _since;

    private protected Waiter(World world) => _world = world;

    /// <summary>Ended or stopped: it never runs again.</summary>
    public bool IsDone { get; private protected set; }

    private protected Log Log => _world.Log;

    /// <summary>There is no point in waiting any longer.</summary>
    private protected abstract bool IsInterrupted { get; }

    // A wait that began in this very frame, or this physics step, lasts at least until the next one.
    private bool IsDue => IsInterrupted || (_since != Count(_wait.Phase) && _wait.IsOver(_world.Time, _endsAt));

    /// <summary>Goes on if the wait is over. Returns whether it still waits.</summary>
    internal bool Poll()
    {
        try
        {
            if (!IsDue)
                return true;
        }
        catch (Exception exception)
        {
            Fail(exception);
            return false;
        }

        Resume();
        return false;
    }

    private protected abstract void Resume();

    /// <summary>The condition that this one waits for has thrown.</summary>
    private protected abstract void Fail(Exception exception);

    private protected void Begin(Wait wait)
    {
        _wait = wait;
        _endsAt = wait.EndsAt(_world.Time);
        _since = wait.Phase == RoutinePhase.EndOfFrame ? -1 : Count(wait.Phase);
        _world.Routines.Enlist(this, wait.Phase);
    }

    private long Count(RoutinePhase phase) => phase == RoutinePhase.PhysicsStep ? _world.Time.Steps : _world.Time.Frame;
}
