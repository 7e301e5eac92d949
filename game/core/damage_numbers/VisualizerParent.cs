namespace Game.Entity;

/// <summary>The parent object of the floating damage numbers.</summary>
public sealed class VisualizerParent : Component
{
    public Transform GetTransform() => Transform;
}
