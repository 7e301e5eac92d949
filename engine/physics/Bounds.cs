/*
 * Keeps the middle and half the size, and works out corners and full size from them on each read.
 */
using System.Numerics;

namespace Engine;

/// <summary>A box along the world's axes.</summary>
public readonly record struct Bounds(Vector3 Center, Vector3 HalfSize)
{
    public Vector3 Min => Center - HalfSize;

    public Vector3 Max => Center + HalfSize;

    public Vector3 Size => HalfSize * 2;

    /// <summary>
    /// Corners 1 and 5 give middle 3 and half size 2. With min above max, the half size turns
    /// negative and Contains finds nothing.
    /// </summary>
    public static Bounds Between(Vector3 min, Vector3 max) => new((min + max) / 2, (max - min) / 2);

    /// <summary>The smallest box around both.</summary>
    public static Bounds Around(Bounds one, Bounds other) =>
        Between(Vector3.Min(one.Min, other.Min), Vector3.Max(one.Max, other.Max));

    /// <summary>
    /// Points on the surface count as inside.
    /// </summary>
    public bool Contains(Vector3 point)
    {
        var away = Vector3.Abs(point - Center);
        return away.X <= HalfSize.X && away.Y <= HalfSize.Y && away.Z <= HalfSize.Z;
    }
}
