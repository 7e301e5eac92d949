namespace Game;

/// <summary>
/// Each second a countdown saves how many are left, and when that was. So every second counts once, however the game ends and
/// wherever the player is.
/// </summary>
internal static class CountdownClock
{
    /// <summary>What is left by now of the seconds that were saved at a moment.</summary>
    public static int SecondsLeft(int saved, DateTime savedAt)
    {
        // Older games have only one moment for all their countdowns.
        var since = savedAt == default ? GeneralSaveHandler.LastTime : savedAt;

        if (since == default)
            return saved;

        // Universal times don't jump when summer ends. A clock that was set back counts as time away.
        var away = (GameStatics.Now.ToUniversalTime() - since.ToUniversalTime()).Duration();
        return (int)Math.Max(0, saved - Math.Floor(away.TotalSeconds));
    }
}
