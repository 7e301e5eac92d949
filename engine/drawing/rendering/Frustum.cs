using System.Numerics;

namespace Engine;

/// <summary>What a camera can see, as the six planes around it.</summary>
internal readonly struct Frustum
{
    private readonly Plane _left;
    private readonly Plane _right;
    private readonly Plane _bottom;
    private readonly Plane _top;
    private readonly Plane _near;
    private readonly Plane _far;

    public Frustum(in Matrix4x4 m)
    {
        var x = new Vector4(m.M11, m.M21, m.M31, m.M41);
        var y = new Vector4(m.M12, m.M22, m.M32, m.M42);
        var z = new Vector4(m.M13, m.M23, m.M33, m.M43);
        var w = new Vector4(m.M14, m.M24, m.M34, m.M44);
        _left = Plane.Normalize(new Plane(w + x));
        _right = Plane.Normalize(new Plane(w - x));
        _bottom = Plane.Normalize(new Plane(w + y));
        _top = Plane.Normalize(new Plane(w - y));
        _near = new Plane(w + z);
        _far = new Plane(w - z);
    }

    public bool Sees(in Bounds bounds)
    {
        var (center, half) = (bounds.Center, bounds.Size / 2);
        return Reaches(_left, center, half) && Reaches(_right, center, half) && Reaches(_top, center, half)
            && Reaches(_bottom, center, half) && Reaches(_near, center, half) && Reaches(_far, center, half);
    }

    /// <summary>Whether any of a ball may lie within the edges of the picture.</summary>
    public bool Sees(Vector3 center, float radius) => EdgesPassed(center, radius) == 0;

    /// <summary>One bit for each edge of the picture that the place lies beyond by more than some metres.</summary>
    public int EdgesPassed(Vector3 place, float metres) =>
        (Plane.DotCoordinate(_left, place) < -metres ? 1 : 0) | (Plane.DotCoordinate(_right, place) < -metres ? 2 : 0)
        | (Plane.DotCoordinate(_bottom, place) < -metres ? 4 : 0) | (Plane.DotCoordinate(_top, place) < -metres ? 8 : 0);

    /// <summary>Whether the other one looks the same way and as wide, wherever it stands.</summary>
    public bool IsParallelTo(in Frustum other)
    {
        const float Same = 0.001f;
        return Vector3.Distance(_left.Normal, other._left.Normal) < Same && Vector3.Distance(_right.Normal, other._right.Normal) < Same
            && Vector3.Distance(_bottom.Normal, other._bottom.Normal) < Same && Vector3.Distance(_top.Normal, other._top.Normal) < Same;
    }

    private static bool Reaches(in Plane plane, Vector3 center, Vector3 half) =>
        Plane.DotCoordinate(plane, center) + Vector3.Dot(Vector3.Abs(plane.Normal), half) >= 0;
}
