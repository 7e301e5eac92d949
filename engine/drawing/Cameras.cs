namespace Engine;

/// <summary>Chooses the live virtual camera and blends the main view towards it.</summary>
public sealed class Cameras(World world)
{
    internal World World { get; } = world;

    internal void StepBlend(float seconds) => _ = seconds;

    internal void Advance() { }
}
