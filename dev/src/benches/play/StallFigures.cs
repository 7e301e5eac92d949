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
            return [.. game.Play(seconds: 600).Frames.Where(frame => !frame.ChangesScene).Select(frame => frame.Milliseconds)];
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }
}
