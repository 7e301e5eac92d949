using System.Numerics;

namespace Engine;

public sealed class SphereCollider : Collider
{
    /// <summary>In the object's own space: its scale is not included.</summary>
    [Authored]
    public float Radius
    {
        get;
        set
        {
            field = value;
            MarkChanged();
        }
    } = 0.5f;

    private protected override WorldShape Measure(Vector3 center, Quaternion rotation, Vector3 scale) =>
        WorldShape.Sphere(center, Radius * Math.Max(scale.X, Math.Max(scale.Y, scale.Z)));
}
