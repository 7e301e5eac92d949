namespace Dev.Benches;

/// <summary>Turrets at work: twenty against a horde without a picture, and six of level 3 in the first level's window at medium quality.</summary>
public static class TurretFigures
{
    /// <summary>The kinds that add the most triangles and pixels to a frame, as counted with six of each.</summary>
    private static readonly string[] Costliest = ["flamethrower", "missile_launcher", "tesla", "frost_emitter", "gas_launcher", "ballista"];

    private static readonly Vector3[] Sites = [new(-5, 0, 6.5f), new(5, 0, 6.5f), new(-4, 0, 2), new(4, 0, 2), new(-8.5f, 0, 0), new(8.5f, 0, 0)];

    /// <summary>All eighteen kinds and two more, at level 3, while the zombies fall and are replaced.</summary>
    [Figure("turrets-20-zombies-500-frame", "ms")]
    public static double Time() => InSiege(areMortal: true, step => Measure.Milliseconds(step));

    /// <summary>The median frame against zombies that never fall. Searching, turning, rays and zones run in every frame.</summary>
    [Figure("turrets-20-zombies-500-garbage", "bytes/frame")]
    public static double SteadyGarbage() => InSiege(areMortal: false, Measure.MedianGarbage);

    /// <summary>The mean frame against the same zombies: it counts those in which a turret fires, reloads or takes in a crowd.</summary>
    [Figure("turrets-20-zombies-500-garbage-mean", "bytes/frame")]
    public static double MeanGarbage() => InSiege(areMortal: false, step => Measure.Garbage(step, runs: 900));

    [Figure("level-6-turrets-60-zombies", "frames/s")]
    public static double Window() => InLevel().FramesPerSecond;

    /// <summary>Processor time of all cores together.</summary>
    [Figure("level-6-turrets-60-zombies-work", "ms/frame")]
    public static double WindowWork() => InLevel().Work;

    private static double InSiege(bool areMortal, Func<Action, double> measure)
    {
        using var world = GameSetup.Start("siege", static world => world.Objects.Find<EndlessWave>() is { IsRunning: true });

        // No player collects orbs here, and twenty turrets would heap up thousands.
        VantrelManager.remoteConfig = Vantrel.remoteConfig with { IsLevelUpSystemAvailable = false };
        world.Objects.Find<Garrison>()!.Object.DestroyNow();
        world.Objects.Find<Hail>()!.DestroyNow();
        world.Objects.Find<TurretShuffle>()!.Object.DestroyNow();
        world.Objects.Find<CharacterController>()!.Object.SetActive(false);
        Gather(world, world.Objects.Find<EndlessWave>()!, crowd: 500, areMortal, seconds: areMortal ? 20 : 120);
        var kinds = world.Assets.All<BaseTurretData>();

        for (var i = 0; i < 20; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 20);
            TurretStand.Place(world, new Vector3(sin * 10, 0, cos * 9)).Build(kinds[i % kinds.Count], level: 3);
        }

        world.StepFor(seconds: 30);
        var figure = measure(() => world.Step(GameSetup.Frame));
        return world.Log.ErrorCount == 0 ? figure : throw new InvalidOperationException($"The siege has logged {world.Log.ErrorCount} errors, so its figure means nothing.");
    }

    private static FrameFigures InLevel()
    {
        using var world = GameSetup.Start("FirstLevel", GameSetup.IsInGame);
        world.KeepQuality(Quality.Medium);
        Gather(world, world.Objects.Copy(world.Templates.Get("enemies/endless_wave")).Get<EndlessWave>()!, crowd: 60, areMortal: false, seconds: 8);

        foreach (var (kind, site) in Costliest.Zip(Sites))
            TurretStand.Place(world, site).Build(world.Assets.Get<BaseTurretData>(kind), level: 3);

        var player = world.Objects.Find<CharacterController>()!;
        world.Routines.Start(player, Stay(player, new Vector3(0, 0, 3)));
        world.StepFor(seconds: 3);
        return GameWindow.Measure(world, seconds: 12);
    }

    /// <summary>Keeps the player, and with him the camera, among the turrets.</summary>
    private static IEnumerator<Wait> Stay(CharacterController player, Vector3 place)
    {
        while (true)
        {
            player.SetPosition(place);
            yield return Wait.NextFrame;
        }
    }

    private static void Gather(World world, EndlessWave wave, int crowd, bool areMortal, float seconds)
    {
        (wave.Crowd, wave.SecondsPerEnemy) = (crowd, GameSetup.Frame);

        if (!areMortal)
            wave.Enemies = [world.Assets.Get<EnemyData>("tough_zombie")];

        world.StepUntil(() => wave.Present.Count() >= crowd);
        world.StepFor(seconds);
    }
}
