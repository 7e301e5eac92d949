namespace Game;

/// <summary>
/// Countdowns are saved with the seconds that they have left. Those get out of date while the game is closed or minimised,
/// or the player is in another place, and this clock knows by how much: each second counts once.
/// </summary>
internal sealed class CountdownClock(Func<DateTime> getLastTime, Action<DateTime> setLastTime)
{
    private static readonly TimeSpan Longest = TimeSpan.FromSeconds(int.MaxValue);

    private TimeSpan? _away;
    private long _leftInFrame = -1;

    /// <summary>A timer of this place runs, or has at least asked for the time away.</summary>
    public bool IsInUse => _away is not null;

    /// <summary>The time away. Every request after the same return gets the same answer, however late it comes.</summary>
    public TimeSpan Away => _away ??= Since(getLastTime());

    /// <summary>How long ago a saved time is; nothing if none was ever saved.</summary>
    public static TimeSpan Since(DateTime lastTime)
    {
        if (lastTime == default)
            return TimeSpan.Zero;

        // Universal times don't jump when summer ends. A clock that was set back counts as time away.
        var away = (GameStatics.Now.ToUniversalTime() - lastTime.ToUniversalTime()).Duration();
        return away < Longest ? away : Longest;
    }

    /// <summary>Notes that the saved seconds are up to date now.</summary>
    public void KeepTime()
    {
        // Fixes the time away first: timers that are restored later still ask for it.
        _ = Away;
        setLastTime(GameStatics.Now);
    }

    /// <summary>Notes when all countdowns stopped: the game is minimised or closed, or the scene ends.</summary>
    public void Leave(DateTime stopped)
    {
        // If the game is closed while it is minimised, the countdowns have stood still since it was minimised.
        if (!IsInUse && _leftInFrame == GameStatics.World.Time.Frame)
            return;

        setLastTime(stopped);
        _away = null;
        _leftInFrame = GameStatics.World.Time.Frame;
    }
}
