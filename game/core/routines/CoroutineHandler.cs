namespace Game.Core;

/// <summary>
/// Runs delays and loops for callers whose own object may be switched off meanwhile, or that have none. Loops end when
/// their handle is given to <see cref="KillCoroutine"/>.
/// </summary>
public sealed class CoroutineHandler : Component
{
    /// <summary>In game time.</summary>
    public Routine DelayedCoroutine(float delay, Action? onComplete) => Run(Once(Wait.Seconds(delay), onComplete));

    /// <summary>At the end of the present frame.</summary>
    public Routine FrameDelayedCoroutine(Action? onComplete) => Run(Once(Wait.EndOfFrame, onComplete));

    public Routine LoopCoroutine(float delay, Action? onStep) => Run(Loop(Wait.Seconds(delay), onStep));

    /// <summary>Goes on while the game is paused.</summary>
    public Routine LoopRealTimeCoroutine(float delay, Action? onStep) => Run(Loop(Wait.RealSeconds(delay), onStep));

    public Routine LoopEndFrameCoroutine(Action? onStep) => Run(Loop(Wait.EndOfFrame, onStep));

    public Routine LoopPhysicsCoroutine(Action? onStep) => Run(Loop(Wait.PhysicsStep, onStep));

    public void KillCoroutine(Routine? routine) => Stop(routine);

    protected override void OnDisable() => StopRoutines();

    private static IEnumerator<Wait> Once(Wait wait, Action? onComplete)
    {
        yield return wait;
        onComplete?.Invoke();
    }

    private static IEnumerator<Wait> Loop(Wait wait, Action? onStep)
    {
        while (true)
        {
            yield return wait;
            onStep?.Invoke();
        }
    }
}
