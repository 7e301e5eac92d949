using System.Numerics;

namespace Engine;

/// <summary>A cylinder along the object's y axis with round ends.</summary>
public sealed class CapsuleCollider : Collider
{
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

    /// <summary>From end to end, the round parts included.</summary>
    [Authored]
    public float Height
    {
        get;
        set
        {
            field = value;
            MarkChanged();
        }
    } = 2;

    private protected override WorldShape Measure(Vector3 center, Quaternion rotation, Vector3 scale) =>
        WorldShape.Capsule(center, rotation, Radius * Math.Max(scale.X, scale.Z), Height * scale.Y);
}
