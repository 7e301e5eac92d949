using System.Reflection;
using Engine;

namespace Tests;

/// <summary>A world without window, sound or disk, whose time passes only when the test says so.</summary>
public sealed class TestWorld : IDisposable
{
    public const float Frame = 1f / 60;

    public TestWorld(WorldOptions? options = null)
    {
        World = new World(options ?? new WorldOptions { Seed = 1, Assemblies = [Assembly.Load("Game")] });
        World.Log.Written += (level, text, _) => Logged.Add((level, text));
    }

    public World World { get; }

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
            World.Step(Frame);
    }

    public void Step(float seconds = Frame) => World.Step(seconds);

    public void Dispose() => World.Dispose();
}
