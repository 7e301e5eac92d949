namespace Dev.Benches;

/// <summary>The first level as it is played, in a real window, 1280 × 720, at medium quality unless a figure names another.</summary>
public static class LevelFigures
{
    [Figure("level-walk", "frames/s")]
    public static double Walk() => Play(enemies: 0).FramesPerSecond;

    /// <summary>As many as fight at once in the largest waves.</summary>
    [Figure("level-18-zombies", "frames/s")]
    public static double Wave() => Play(enemies: 18).FramesPerSecond;

    /// <summary>All of a large wave at once, crowded round the motorbike.</summary>
    [Figure("level-60-zombies", "frames/s")]
    public static double Crowd() => Play(enemies: 60).FramesPerSecond;

    [Figure("level-60-zombies-high", "frames/s")]
    public static double High() => Play(enemies: 60, Quality.High).FramesPerSecond;

    [Figure("level-60-zombies-low", "frames/s")]
    public static double Low() => Play(enemies: 60, Quality.Low).FramesPerSecond;

    /// <summary>Processor time of a frame at high quality, in times that at low; it hardly depends on what else runs.</summary>
    [Figure("level-quality-work", "times")]
    public static double QualityWork() => Play(enemies: 60, Quality.High).Work / Play(enemies: 60, Quality.Low).Work;

    private static FrameFigures Play(int enemies, Quality quality = Quality.Medium)
    {
        var finger = new PointerScript();
        using var world = GameSetup.Start("FirstLevel", GameSetup.IsInGame, finger);
        world.KeepQuality(quality);

        if (enemies > 0)
            Invite(world, enemies);

        // In a wide circle round the middle of the yard.
        finger.Press(new Vector2(300, 300));
        world.Routines.Start(world.Objects.Find<UISMController>()!, Circle(world, finger));
        return GameWindow.Measure(world, seconds: 12);
    }

    private static void Invite(World world, int crowd)
    {
        var wave = world.Objects.Copy(world.Templates.Get("enemies/endless_wave")).Get<EndlessWave>()!;
        (wave.Crowd, wave.SecondsPerEnemy) = (crowd, GameSetup.Frame);
        world.StepUntil(() => wave.Present.Count() >= crowd);
        world.StepFor(seconds: 12);
    }

    private static IEnumerator<Wait> Circle(World world, PointerScript finger)
    {
        while (true)
        {
            var (sin, cos) = Math.SinCos(world.Time.RealNow);
            finger.MoveTo(new Vector2(300 + (90 * (float)sin), 300 + (90 * (float)cos)));
            yield return Wait.NextFrame;
        }
    }
}
