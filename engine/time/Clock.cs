namespace Engine;

/// <summary>
/// The world's clocks. Scaled time is game time: it stands still at scale 0 and while the window is minimised.
/// Real time goes on in a paused game, but not in a minimised one. Wall time goes on whatever happens.
/// </summary>
public sealed class Clock(TimeProvider wall)
{
    /// <summary>Length of one physics step in seconds.</summary>
    public const float Step = 1f / 60;

    /// <summary>A longer frame is cut to this, so that a slow machine gets a slow game and not a jumpy one.</summary>
    public const float LongestFrame = 0.1f;

    /// <summary>Seconds by which a wait may end early, so that 60 frames of a 60th make a second.</summary>
    internal const double Tolerance = 1e-5;

    /// <summary>If the date gains less on the stopwatch, it has only been corrected.</summary>
    private static readonly TimeSpan ShortestSleep = TimeSpan.FromSeconds(1);

    private readonly List<Component> _holders = [];
    private readonly long _stopwatch = wall.GetTimestamp();
    private DateTimeOffset _start = wall.GetUtcNow();
    private double _asleep;
    private double _physicsAhead;

    /// <summary>
    /// Game speed: 1 is normal. It reads 0 while the clock is held, and what is set meanwhile counts afterwards. To pause the
    /// game, use <see cref="Hold"/>.
    /// </summary>
    public float Scale
    {
        get => IsHeld ? 0 : field;
        set;
    } = 1;

    public bool IsHeld => _holders.Count > 0;

    /// <summary>Scaled seconds since the program started; runs on across scenes.</summary>
    public double Now { get; private set; }

    /// <summary>Scaled seconds that this frame lasts, or one <see cref="Step"/> inside a physics step.</summary>
    public float Delta => IsPhysicsStep ? Step : FrameDelta;

    public float FrameDelta { get; private set; }

    public double RealNow { get; private set; }

    public float RealDelta { get; private set; }

    /// <summary>Seconds since the program started, also those in which the game was paused, minimised or slow, or the computer asleep.</summary>
    public double WallNow => wall.GetElapsedTime(_stopwatch).TotalSeconds + _asleep;

    public long Frame { get; private set; }

    /// <summary>Physics steps since the program started.</summary>
    public long Steps { get; private set; }

    /// <summary>Seconds that physics has lived through.</summary>
    internal double StepNow => Steps * (double)Step;

    public bool IsPhysicsStep { get; internal set; }

    /// <summary>
    /// How far the present frame lies between the last two physics steps, from 0 to 1. Physics runs ahead of the frame
    /// by less than one step, so that a frame can show what happens now instead of what happened one step ago.
    /// </summary>
    public float StepFraction => 1 - (float)(_physicsAhead / Step);

    /// <summary>Whether a wait that ends at this moment of game time is over.</summary>
    public bool HasReached(double moment) => Now >= moment - Tolerance;

    /// <summary>
    /// Stops game time until every holder has let go, in any order. A holder counts once however often it asks, and one that
    /// is switched off or destroyed lets go with the next frame, so that a closed screen can't leave the game frozen.
    /// </summary>
    public void Hold(Component holder)
    {
        if (!_holders.Contains(holder))
            _holders.Add(holder);
    }

    /// <summary>Ends the hold of this component, if it has one.</summary>
    public void Release(Component holder) => _holders.Remove(holder);

    internal void BeginFrame(float realSeconds)
    {
        NoticeSleep();
        _holders.RemoveAll(static holder => !holder.IsRunning);
        RealDelta = Math.Min(realSeconds, LongestFrame);
        FrameDelta = RealDelta * Scale;
        RealNow += RealDelta;
        Now += FrameDelta;
        _physicsAhead -= FrameDelta;
        Frame++;
    }

    internal bool TakePhysicsStep()
    {
        // The tolerance keeps a steady 60 frames a second at one step a frame.
        if (Scale == 0 || _physicsAhead > -1e-6)
            return false;

        _physicsAhead += Step;
        Steps++;
        return true;
    }

    /// <summary>
    /// Counted back from the date, the start moves on by the time for which the stopwatch stood still in a sleeping computer.
    /// It moves back if somebody sets the date back, which makes no time pass.
    /// </summary>
    private void NoticeSleep()
    {
        var start = wall.GetUtcNow() - wall.GetElapsedTime(_stopwatch);

        if (start - _start > ShortestSleep)
            _asleep += (start - _start).TotalSeconds;

        _start = start;
    }
}
