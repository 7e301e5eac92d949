namespace Engine;

/// <summary>Advances all particle systems.</summary>
public sealed class Particles(World world)
{
    internal World World { get; } = world;

    internal void Advance() { }
}
