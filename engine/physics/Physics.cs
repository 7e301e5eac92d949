namespace Engine;

/// <summary>Bodies, triggers and queries.</summary>
public sealed class Physics(World world)
{
    internal World World { get; } = world;

    internal void Step(float seconds) => _ = seconds;
}
