namespace Dev.Benches;

/// <summary>
/// The ninth wave from the horn to its last zombie, fought by the journey's player in a thunderstorm with his three companions and
/// six turrets of level 3, in a window at sixty steps a second. Before it he stands in the quiet yard.
/// </summary>
public static class WaveFigures
{
    private const int Thunderstorm = 2;

    private static readonly Lazy<Fight> Fought = new(Play);

    [Figure("wave-9", "frames/s")]
    public static double Speed() => 1000 / Fought.Value.Wave.Average(frame => frame.Milliseconds);

    /// <summary>99 of 100 frames are shorter.</summary>
    [Figure("wave-9-frame-p99", "ms")]
    public static double SlowFrame() => Fought.Value.Wave.Select(frame => frame.Milliseconds).Order().ElementAt(Fought.Value.Wave.Count * 99 / 100);

    /// <summary>Processor time of all cores together, the player's thinking included.</summary>
    [Figure("wave-9-work", "ms/frame")]
    public static double Work() => Fought.Value.Work.TotalMilliseconds / Fought.Value.Wave.Count;

    /// <summary>The mean, with all that is made for the first time.</summary>
    [Figure("wave-9-garbage", "bytes/frame")]
    public static double Garbage() => Fought.Value.Wave.Average(frame => frame.Garbage);

    /// <summary>The mean of ten seconds.</summary>
    [Figure("wave-9-quiet-yard-garbage", "bytes/frame")]
    public static double QuietGarbage() => Fought.Value.Quiet.Average(frame => frame.Garbage);

    private static Fight Play()
    {
        using var save = new LateSave(LateSave.NinthWave, static (world, saved) =>
        {
            new WeatherSave(world.Preferences).SaveCurrentWeather(Thunderstorm);
            saved.Turret.turretSaveUnits.ForEach(static site => (site.ProgressType, site.UpgradeIndex) = (TurretProgressType.Complete, 2));
        });
        using var game = new Playback(save.Files);
        game.Log.Cuts = 2;
        game.WaitUntil(() => Playback.IsPlaying(game.Session.World));
        game.Wait(seconds: 8);
        var quiet = game.Wait(seconds: 10);
        game.PlayUntil(() => game.Player.Fighter.IsWave);

        var work = Environment.CpuUsage.TotalTime;
        var wave = game.PlayUntil(() => !game.Player.Fighter.IsWave);
        return new Fight(quiet, wave, Environment.CpuUsage.TotalTime - work);
    }

    private sealed record Fight(List<FrameCost> Quiet, List<FrameCost> Wave, TimeSpan Work);
}
