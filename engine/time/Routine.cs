namespace Engine;

/// <summary>
/// A handle on a routine of a component. The routine ends for good when its last step is done, when it is stopped
/// or throws, and when the component's object is switched off or destroyed.
/// </summary>
public sealed class Routine : Waiter
{
    private readonly IEnumerator<Wait> _steps;
    private PresentUse _use;
    private bool _isStepping;

    internal Routine(Component owner, IEnumerator<Wait> steps)
        : base(owner.World)
    {
        Owner = owner;
        _steps = steps;
    }

    internal Component Owner { get; }

    // The routines of one owner form a chain, so that stopping them all needs no search.
    internal Routine? Older { get; set; }

    internal Routine? Newer { get; set; }

    /// <summary>Ends the routine where it waits. One that has ended already is left alone.</summary>
    public void Stop()
    {
        if (IsDone)
            return;

        End();

        // Its own step may be what stops it; then the step finishes first.
        if (!_isStepping)
            Dispose();
    }

    /// <summary>Ends the routine as soon as the object has gone back to its pool or is destroyed.</summary>
    public Routine TiedTo(SceneObject pooled)
    {
        _use = new PresentUse(pooled);
        return this;
    }

    public override string ToString()
    {
        // The compiler calls the steps of Reload() something like "<Reload>d__12".
        var name = _steps.GetType().Name;
        var end = name.IndexOf('>', StringComparison.Ordinal);
        return $"{Owner}, routine {(end > 1 ? name[1..end] : name)}";
    }

    internal void Step()
    {
        var goesOn = false;
        _isStepping = true;

        try
        {
            goesOn = _steps.MoveNext();
        }
        catch (Exception exception)
        {
            Log.Error(exception, ToString());
        }

        _isStepping = false;

        if (goesOn && !IsDone)
        {
            Begin(_steps.Current);
            return;
        }

        if (!IsDone)
            End();

        Dispose();
    }

    private protected override bool IsInterrupted => _use.IsOver;

    private protected override void Resume()
    {
        if (_use.IsOver)
            Stop();
        else
            Step();
    }

    private protected override void Fail(Exception exception)
    {
        Log.Error(exception, ToString());
        Stop();
    }

    private void End()
    {
        IsDone = true;
        Owner.World.Routines.Forget(this);
    }

    private void Dispose() => Log.Guard(this, static routine => routine._steps.Dispose());
}
