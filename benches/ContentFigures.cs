using System.Reflection;
using Engine;
using Game.Config;
using Game.Core;

namespace Benches;

/// <summary>What the player waits for before the first picture.</summary>
public static class ContentFigures
{
    [Figure("config-load", "ms")]
    public static double LoadConfig() => Measure.Milliseconds(() =>
    {
        using var world = new World(new WorldOptions { Assemblies = [Assembly.Load("Game")] });
        GameStatics.Start(world);
        _ = GameConfig.Instance;
    }, runs: 5);
}
