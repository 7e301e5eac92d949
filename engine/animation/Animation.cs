namespace Engine;

/// <summary>Advances all animators, timelines and spline followers.</summary>
public sealed class Animation(World world)
{
    internal World World { get; } = world;

    internal void Advance() { }
}
