namespace Engine;

public sealed class SphereCollider : Collider
{
    /// <summary>In the object's own space: its scale is not included.</summary>
    [Authored]
    public float Radius { get; set; } = 0.5f;
}
