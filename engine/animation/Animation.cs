namespace Engine;

/// <summary>Advances all animators and timelines, and the followers of splines after the tweens.</summary>
public sealed class Animation(World world)
{
    internal World World { get; } = world;

    internal void Advance() { }

    internal void Follow() { }
}
