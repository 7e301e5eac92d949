namespace Game;

/// <summary>
/// Each second a countdown saves how many are left, and when that was. So every second counts once, however the game ends and
/// wherever the player is.
/// </summary>
internal static class CountdownClock
{
    /// <summary>What is left by now of the seconds that were saved at a moment. Older games have only one for all their countdowns.</summary>
    public static int SecondsLeft(int saved, DateTime savedAt)
    {
        var away = Since(savedAt == default ? GeneralSaveHandler.OlderLastTime : savedAt);
        return (int)Math.Max(0, saved - Math.Floor(away.TotalSeconds));
    }

    /// <summary>How long ago a saved moment is; nothing if none was ever saved.</summary>
    public static TimeSpan Since(DateTime moment)
    {
        if (moment == default)
            return TimeSpan.Zero;

        // Universal times don't jump when summer ends. A clock that was set back counts as time away.
        return (GameStatics.Now.ToUniversalTime() - moment.ToUniversalTime()).Duration();
    }
}
