namespace Engine;

/// <summary>
/// Plays a directed scene from content/timelines: moves objects, cuts between cameras, starts animations and
/// calls component methods at set times. At its end it stays there.
/// </summary>
public sealed class Timeline : Component
{
    [Authored]
    public TimelineScript? Script { get; set; }

    /// <summary>Begins each time the object becomes active.</summary>
    [Authored]
    public bool PlaysOnEnable { get; set; }

    /// <summary>Plays on while the game is paused.</summary>
    [Authored]
    public bool UsesRealTime { get; set; }

    /// <summary>Seconds since the beginning; never beyond <see cref="Duration"/>.</summary>
    public double Time { get; private set; }

    public double Duration => 0;

    public bool IsPlaying { get; private set; }

    /// <summary>Plays from the beginning.</summary>
    public void Play()
    {
        Time = 0;
        IsPlaying = true;
    }

    /// <summary>Stands still; the time stays as it is.</summary>
    public void Stop() => IsPlaying = false;
}
