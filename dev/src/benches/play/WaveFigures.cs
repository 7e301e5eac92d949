namespace Dev.Benches;

/// <summary>All of the <see cref="NinthWave"/>, from the horn to its last zombie. Before it the player stands in the quiet yard.</summary>
public static class WaveFigures
{
    private static readonly Lazy<(Stretch Quiet, Stretch Wave)> Fought = new(Play);

    [Figure("wave-9", "frames/s", IsLong = true)]
    public static double Speed() => Fought.Value.Wave.FramesPerSecond;

    [Figure("wave-9-frame-p99", "ms", IsLong = true)]
    public static double SlowFrame() => Fought.Value.Wave.SlowFrame;

    /// <summary>The mean, with all that is made for the first time.</summary>
    [Figure("wave-9-garbage", "bytes/frame", IsLong = true)]
    public static double Garbage() => Fought.Value.Wave.Garbage;

    /// <summary>The mean of ten seconds.</summary>
    [Figure("wave-9-quiet-yard-garbage", "bytes/frame", IsLong = true)]
    public static double QuietGarbage() => Fought.Value.Quiet.Garbage;

    private static (Stretch, Stretch) Play()
    {
        using var wave = new NinthWave();
        wave.Game.Wait(seconds: 8);
        var quiet = wave.Game.Wait(seconds: 10);
        wave.Game.SkipUntil(() => wave.IsOn);
        return (quiet, wave.Game.PlayUntil(() => !wave.IsOn));
    }
}
