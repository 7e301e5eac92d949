/*
 * Keeps a box as its lowest and highest corner, so that joining boxes or adding points is a
 * minimum and a maximum per axis, starting from the reversed infinities of Empty.
 */
using System.Numerics;

namespace Engine;

/// <summary>A box along the axes.</summary>
public readonly record struct Bounds(Vector3 Min, Vector3 Max)
{
    /// <summary>Contains nothing; adding a point gives a box around that point.</summary>
    public static Bounds Empty => new(new Vector3(float.PositiveInfinity), new Vector3(float.NegativeInfinity));

    public static Bounds Around(Vector3 center, Vector3 size) => new(center - (size / 2), center + (size / 2));

    public Vector3 Center => (Min + Max) / 2;

    public Vector3 Size => Max - Min;

    /// <summary>
    /// A box without thickness, where Min equals Max, is not empty.
    /// </summary>
    public bool IsEmpty => Min.X > Max.X;

    public Bounds With(Vector3 point) => new(Vector3.Min(Min, point), Vector3.Max(Max, point));

    public Bounds With(Bounds other) => new(Vector3.Min(Min, other.Min), Vector3.Max(Max, other.Max));

    public Bounds Grown(float by) => new(Min - new Vector3(by), Max + new Vector3(by));

    /// <summary>
    /// Clamping leaves only a point inside unchanged; the faces count as inside.
    /// </summary>
    public bool Contains(Vector3 point) => Vector3.Clamp(point, Min, Max) == point;

    /// <summary>The box around this one after it was moved, turned and scaled.</summary>
    public Bounds Transformed(in Matrix4x4 matrix)
    {
        // Each new half size sums what the three old ones contribute along that axis, with signs
        // dropped so that they can't cancel out. Half sizes (1, 2, 3) turned by 90 degrees about y
        // reach (3, 2, 1).
        var half = Size / 2;
        var center = Vector3.Transform(Center, matrix);
        var reach = new Vector3(
            (MathF.Abs(matrix.M11) * half.X) + (MathF.Abs(matrix.M21) * half.Y) + (MathF.Abs(matrix.M31) * half.Z),
            (MathF.Abs(matrix.M12) * half.X) + (MathF.Abs(matrix.M22) * half.Y) + (MathF.Abs(matrix.M32) * half.Z),
            (MathF.Abs(matrix.M13) * half.X) + (MathF.Abs(matrix.M23) * half.Y) + (MathF.Abs(matrix.M33) * half.Z));
        return new Bounds(center - reach, center + reach);
    }
}
