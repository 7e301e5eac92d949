namespace Dev.Benches;

/// <summary>Fifteen crowded seconds of the <see cref="NinthWave"/>: a quick look, where all of it takes too long.</summary>
public static class CrowdedWaveFigures
{
    private const int Crowd = 12;

    private static readonly Lazy<Stretch> Fought = new(Play);

    [Figure("crowded-wave", "frames/s")]
    public static double Speed() => Fought.Value.FramesPerSecond;

    [Figure("crowded-wave-frame-p99", "ms")]
    public static double SlowFrame() => Fought.Value.SlowFrame;

    [Figure("crowded-wave-work", "ms/frame")]
    public static double Work() => Fought.Value.WorkPerFrame;

    private static Stretch Play()
    {
        using var wave = new NinthWave();
        wave.Game.SkipUntil(() => wave.IsOn && wave.Game.Player.Fighter.Enemies.Count() >= Crowd);

        // Not measured: the first frames after playing without pictures still upload models and glyphs.
        wave.Game.Play(seconds: 3);
        return wave.Game.Play(seconds: 15);
    }
}
