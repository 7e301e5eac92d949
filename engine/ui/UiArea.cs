/*
 * Holds corner and size, from which the far corner, centre and overlaps are derived; edges count
 * as inside.
 */
using System.Numerics;

namespace Engine;

/// <summary>An upright rectangle: its lower left corner and its size.</summary>
public readonly record struct UiArea(Vector2 Min, Vector2 Size)
{
    public Vector2 Max => Min + Size;

    public Vector2 Centre => Min + (Size / 2);

    public bool Contains(Vector2 point) => point.X >= Min.X && point.Y >= Min.Y && point.X <= Max.X && point.Y <= Max.Y;

    public UiArea Common(UiArea other)
    {
        var min = Vector2.Max(Min, other.Min);
        // Areas apart give size zero, not a negative one: 0 to 10 and 20 to 30 give -10, raised to
        // 0.
        return new UiArea(min, Vector2.Max(Vector2.Min(Max, other.Max) - min, Vector2.Zero));
    }
}
