namespace Game.Entity;

/// <summary>The numbers live below it.</summary>
public sealed class VisualizerParent : Component
{
    public Transform GetTransform() => Transform;
}
