using Brimvale.Perfomance;
using Game.MiniGame;

namespace Dev.Benches;

/// <summary>The flight at its busiest: the gun fires into a horde of two dozen while six barrels go up and ten ragdolls fall.</summary>
public static class FlightFigures
{
    private const float Frame = 1f / 60;

    /// <summary>The motorbike then passes the double row of barrels.</summary>
    private const float SecondsToPileUp = 34.5f;

    /// <summary>In a real window, 1280 × 720, at medium quality.</summary>
    [Figure("flight-busiest", "frames/s")]
    public static double Busiest() => AtPileUp(static world => GameWindow.Measure(world, seconds: 4).FramesPerSecond);

    [Figure("flight-step", "ms")]
    public static double Step() => AtPileUp(static world => Measure.Milliseconds(() => world.Step(Frame), runs: 60));

    [Figure("flight-garbage", "bytes")]
    public static double Garbage() => AtPileUp(static world => Measure.MedianGarbage(() => world.Step(Frame)));

    private static double AtPileUp(Func<World, double> measure)
    {
        var finger = new PointerScript();
        using var world = new World(DevWorld.Options);
        world.Pointer.Source = finger;
        GameStatics.Start(world);
        world.Scenes.Start("Flight");

        while (world.Objects.Find<MinigunController>() is null)
            world.Step(Frame);

        var performance = world.Objects.Find<AdaptivePerformanceController>()!;
        performance.SetAutoQuality(false);
        performance.SetQualityLevelSettings((int)Quality.Medium);
        finger.Press(world.Screen.Size / 2);
        world.Step(Frame);
        finger.Release();

        for (var seconds = 0f; seconds < SecondsToPileUp; seconds += Frame)
            world.Step(Frame);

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
