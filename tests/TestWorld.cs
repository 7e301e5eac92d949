using Engine;
using Game.Core;

namespace Tests;

/// <summary>A world without window, sound or disk, whose time passes only when the test says so.</summary>
public sealed class TestWorld : IDisposable
{
    public const float Frame = 1f / 60;

    public TestWorld(WorldOptions? options = null)
    {
        options ??= DevWorld.Options;
        World = new World(options with { Wall = Wall });
        World.Log.Written += (level, text, _) => Logged.Add((level, text));
        GameStatics.Start(World);
    }

    public World World { get; }

    public ManualWall Wall { get; } = new();

    /// <summary>Everything the world has logged, for tests that expect an error, or none.</summary>
    public List<(LogLevel Level, string Text)> Logged { get; } = [];

    /// <summary>Makes an object with one component and places it in the running scene.</summary>
    public T Spawn<T>(SceneObject? parent = null) where T : Component, new()
    {
        var spawned = new SceneObject(World, typeof(T).Name);
        var component = spawned.Add<T>();
        spawned.Transform.SetParent(parent?.Transform);
        World.Objects.Place(spawned);
        return component;
    }

    /// <summary>Lets real time pass in whole frames.</summary>
    public void Run(float seconds)
    {
        for (var frames = (int)MathF.Round(seconds / Frame); frames > 0; frames--)
            Step();
    }

    public void Step(float seconds = Frame)
    {
        Wall.Pass(TimeSpan.FromSeconds(seconds));
        World.Step(seconds);
    }

    public void Dispose() => World.Dispose();
}
