using System.Numerics;
using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>How two volumes stand to each other.</summary>
internal static class ShapePairs
{
    public static bool Touch(in WorldShape one, in WorldShape other)
    {
        if (one.Kind == ShapeKind.Sphere)
            return other.TouchesSphere(one.Center, one.Radius);

        if (other.Kind == ShapeKind.Sphere)
            return one.TouchesSphere(other.Center, other.Radius);

        return NarrowPhase.Overlap(
            new Support(one), new Support(other), one.Rotation, other.Rotation, one.Center, other.Center);
    }

    /// <summary>How deep one volume sits in the other, and the direction in which it gets out.</summary>
    public static bool Overlap(in WorldShape one, in WorldShape other, out Vector3 wayOut, out float depth)
    {
        var overlaps = NarrowPhase.MprEpa(
            new Support(other), new Support(one), other.Rotation, one.Rotation, other.Center, one.Center,
            out _, out _, out var normal, out depth);

        wayOut = normal;
        return overlaps;
    }

    /// <summary>
    /// Whether a volume that moves in a straight line meets another one, how far along the way (0 to 1), and where.
    /// The normal is zero if they touch from the start.
    /// </summary>
    public static bool Sweep(
        in WorldShape moving, Vector3 way, in WorldShape other, out float fraction, out Vector3 point, out Vector3 normal)
    {
        var meets = NarrowPhase.Sweep(
            new Support(moving), new Support(other), moving.Rotation, other.Rotation, moving.Center, other.Center,
            way, Vector3.Zero, out _, out var onOther, out var towards, out fraction);

        point = onOther;
        normal = -(Vector3)towards;
        return meets && fraction <= 1;
    }

    /// <summary>Answers how far a volume reaches in a direction, which is all that the library asks of a shape.</summary>
    private readonly struct Support(WorldShape shape) : ISupportMappable
    {
        private readonly ShapeKind _kind = shape.Kind;
        private readonly Vector3 _half = shape.Half;
        private readonly float _radius = shape.Radius;

        public void SupportMap(in JVector direction, out JVector result)
        {
            result = new JVector(
                MathF.CopySign(_half.X, direction.X), MathF.CopySign(_half.Y, direction.Y), MathF.CopySign(_half.Z, direction.Z));

            if (_kind != ShapeKind.Box && direction.LengthSquared() is > 0 and var length)
                result += direction * (_radius / MathF.Sqrt(length));
        }

        public void GetCenter(out JVector point) => point = JVector.Zero;
    }
}
