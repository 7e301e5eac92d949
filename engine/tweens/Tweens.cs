namespace Engine;

public enum TweenPhase
{
    Frame,
    Late,
    PhysicsStep,
}

/// <summary>Moves values over time.</summary>
public sealed class Tweens(World world)
{
    internal World World { get; } = world;

    internal void Advance(TweenPhase phase) => _ = phase;
}
