namespace Game;

/// <summary>Counts levels on this computer only, and writes about them into the log.</summary>
public static class AnalyticsHelper
{
    private const string LevelKey = "Analytics_Level";

    private static bool _levelWasStarted;

    public static int GetCurrentLevelIndex() => GameStatics.World.Preferences.GetInt(LevelKey, otherwise: 1);

    public static string GetCurrentLevelName() => $"Level_{GetCurrentLevelIndex()}";

    public static void StartLevel()
    {
        _levelWasStarted = true;
        Log("StartLevel");
    }

    /// <summary>Goes on to the next level, if one was started.</summary>
    public static void CompleteLevel()
    {
        if (!_levelWasStarted)
            return;

        Log("CompleteLevel");
        _levelWasStarted = false;
        GameStatics.World.Preferences.SetInt(LevelKey, GetCurrentLevelIndex() + 1);
        GameStatics.World.Preferences.Flush();
    }

    public static void FailLevel()
    {
        if (!_levelWasStarted)
            return;

        Log("FailLevel");
        _levelWasStarted = false;
    }

    internal static void Reset() => _levelWasStarted = false;

    private static void Log(string what) => GameStatics.World.Log.Message($"Analytics - {what}:{GetCurrentLevelIndex()}");
}
