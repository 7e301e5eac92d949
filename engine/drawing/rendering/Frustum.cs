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
        _left = new Plane(w + x);
        _right = new Plane(w - x);
        _bottom = new Plane(w + y);
        _top = new Plane(w - y);
        _near = new Plane(w + z);
        _far = new Plane(w - z);
    }

    public bool Sees(in Bounds bounds)
    {
        var (center, half) = (bounds.Center, bounds.Size / 2);
        return Reaches(_left, center, half) && Reaches(_right, center, half) && Reaches(_top, center, half)
            && Reaches(_bottom, center, half) && Reaches(_near, center, half) && Reaches(_far, center, half);
    }

    private static bool Reaches(in Plane plane, Vector3 center, Vector3 half) =>
        Plane.DotCoordinate(plane, center) + Vector3.Dot(Vector3.Abs(plane.Normal), half) >= 0;
}
