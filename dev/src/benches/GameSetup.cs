using Brimvale.Perfomance;

namespace Dev.Benches;

/// <summary>Brings the game to the point at which a figure is measured, sixty steps a second.</summary>
internal static class GameSetup
{
    public const float Frame = 1f / 60;

    /// <summary>Starts the game in a scene, and steps it until that is ready.</summary>
    /// <param name="wall">For a figure that follows a wait, which would take its real time otherwise.</param>
    public static World Start(string scene, Func<World, bool> isReady, PointerScript? finger = null, ManualWall? wall = null)
    {
        var world = new World(wall is null ? DevWorld.Options : DevWorld.Options with { Wall = wall });
        world.Pointer.Source = finger;
        world.Scenes.Start(scene);
        world.StepUntil(() => isReady(world));
        return world;
    }

    /// <summary>The HUD is up.</summary>
    public static bool IsInGame(World world) => world.Objects.Find<UISMController>() is { IsInGame: true };

    public static void StepUntil(this World world, Func<bool> condition)
    {
        while (!condition())
            world.Step(Frame);
    }

    public static void StepFor(this World world, float seconds)
    {
        var end = world.Time.RealNow + seconds;
        world.StepUntil(() => world.Time.RealNow >= end);
    }

    /// <summary>Draws at one quality, however long the frames take.</summary>
    public static void KeepQuality(this World world, Quality quality)
    {
        var performance = world.Objects.Find<AdaptivePerformanceController>()!;
        performance.SetAutoQuality(false);
        performance.SetQualityLevelSettings((int)quality);
    }
}
