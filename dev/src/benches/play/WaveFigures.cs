namespace Dev.Benches;

/// <summary>All of the <see cref="NinthWave"/>, from the horn to its last zombie.</summary>
public static class WaveFigures
{
    private static readonly Lazy<Stretch> Fought = new(Play);

    [Figure("wave-9", "frames/s", IsLong = true)]
    public static double Speed() => Fought.Value.FramesPerSecond;

    [Figure("wave-9-frame-p99", "ms", IsLong = true)]
    public static double SlowFrame() => Fought.Value.SlowFrame;

    /// <summary>The mean, with all that is made for the first time.</summary>
    [Figure("wave-9-garbage", "bytes/frame", IsLong = true)]
    public static double Garbage() => Fought.Value.Garbage;

    private static Stretch Play()
    {
        using var wave = new NinthWave();
        wave.Game.PlayUntil(() => wave.IsOn);
        return wave.Game.PlayUntil(() => !wave.IsOn);
    }
}
