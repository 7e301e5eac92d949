namespace Dev.Benches;

/// <summary>The first ten minutes of a new game in a window, in which everything happens for the first time. Changes of scene don't count.</summary>
public static class StallFigures
{
    private static readonly Lazy<List<double>> Milliseconds = new(Play);

    [Figure("first-ten-minutes-longest-frame", "ms", IsLong = true)]
    public static double Longest() => Milliseconds.Value.Max();

    [Figure("first-ten-minutes-over-50-ms", "frames", IsLong = true)]
    public static double Stalls() => Milliseconds.Value.Count(time => time > 50);

    private static List<double> Play()
    {
        var folder = Directory.CreateTempSubdirectory("bench-");

        try
        {
            using var game = new Playback(new DataFolder(folder.FullName));
            game.Session.Stepped += seconds => KeepPace(game, seconds);
            return [.. game.Play(seconds: 600).Frames.Where(frame => !frame.ChangesScene).Select(frame => frame.Milliseconds)];
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    /// <summary>The first seconds take as long as a player's, because <see cref="WarmUp"/> works beside them.</summary>
    private static void KeepPace(Playback game, float seconds)
    {
        if (game.Session.Seconds < 10)
            Thread.Sleep(TimeSpan.FromMilliseconds(Math.Max((seconds * 1000) - game.Log.Frames[^1].Milliseconds, 0)));
    }
}
