using Game.MiniGame;

namespace Dev.Benches;

/// <summary>The flight at its busiest: the gun fires into a horde of two dozen while six barrels go up and ten ragdolls fall.</summary>
public static class FlightFigures
{
    /// <summary>The motorbike then passes the double row of barrels.</summary>
    private const float SecondsToPileUp = 34.5f;

    /// <summary>In a real window, 1280 × 720, at medium quality.</summary>
    [Figure("flight-busiest", "frames/s")]
    public static double Busiest() => AtPileUp(static world => GameWindow.Measure(world, seconds: 4).FramesPerSecond);

    [Figure("flight-step", "ms")]
    public static double Step() => AtPileUp(static world => Measure.Milliseconds(() => world.Step(GameSetup.Frame), runs: 60));

    [Figure("flight-garbage", "bytes")]
    public static double Garbage() => AtPileUp(static world => Measure.MedianGarbage(() => world.Step(GameSetup.Frame)));

    private static double AtPileUp(Func<World, double> measure)
    {
        var finger = new PointerScript();
        using var world = GameSetup.Start("Flight", static world => world.Objects.Find<MinigunController>() is not null, finger);
        world.KeepQuality(Quality.Medium);
        finger.Press(world.Screen.Size / 2);
        world.Step(GameSetup.Frame);
        finger.Release();
        world.StepFor(SecondsToPileUp);

        finger.Press();
        Nearest<EnemyController>(world, 10).ForEach(static enemy => enemy.Damage(new DamageData(1000, default, default, Vector3.UnitY * 3000)));
        Nearest<ExplosionBarrelController>(world, 1)[0].Damage(1000);
        return measure(world);
    }

    private static List<T> Nearest<T>(World world, int count) where T : Component
    {
        var all = new List<T>();
        world.Objects.FindAll(all);
        var motorcycle = world.Objects.Find<MotorcycleController>()!.Transform.Position;
        return [.. all.OrderBy(one => Vector3.Distance(one.Transform.Position, motorcycle)).Take(count)];
    }
}
