namespace Engine;

/// <summary>Finds ways round obstacles and steers agents along them.</summary>
public sealed class Navigation(World world)
{
    internal World World { get; } = world;

    internal void Steer(float seconds) => _ = seconds;
}
