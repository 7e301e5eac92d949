/*
 * An immutable rectangle that can be grown from Empty by points or other rectangles and then
 * compared; the Y of its corners holds the ground's z.
 */
using System.Numerics;

namespace Engine;

/// <summary>A rectangle on the ground, along x and z.</summary>
internal readonly record struct GroundRect(Vector2 Min, Vector2 Max)
{
    /// <summary>
    /// Inside out, so that the first point joined, say (3, 4), becomes both Min and Max.
    /// </summary>
    public static GroundRect Empty => new(new Vector2(float.PositiveInfinity), new Vector2(float.NegativeInfinity));

    public bool IsEmpty => Min.X > Max.X;

    public Vector2 Size => Max - Min;

    public GroundRect With(Vector2 point) => new(Vector2.Min(Min, point), Vector2.Max(Max, point));

    public GroundRect With(GroundRect other) => new(Vector2.Min(Min, other.Min), Vector2.Max(Max, other.Max));

    public GroundRect Grown(float by) => new(Min - new Vector2(by), Max + new Vector2(by));

    public bool Contains(GroundRect other) =>
        Min.X <= other.Min.X && Min.Y <= other.Min.Y && Max.X >= other.Max.X && Max.Y >= other.Max.Y;

    /// <summary>
    /// Rectangles that share just an edge overlap too.
    /// </summary>
    public bool Overlaps(GroundRect other) =>
        Min.X <= other.Max.X && Max.X >= other.Min.X && Min.Y <= other.Max.Y && Max.Y >= other.Min.Y;
}
