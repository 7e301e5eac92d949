using System.Numerics;

namespace Engine;

internal enum ShapeKind : byte
{
    Sphere,
    Capsule,
    Box,
}

/// <summary>
/// A collider's volume as it stands in the world. A capsule is the segment of half length <c>Half.Y</c> along its own y
/// axis, a sphere a mere point, and both are as thick as their radius.
/// </summary>
internal readonly record struct WorldShape(ShapeKind Kind, Vector3 Center, Quaternion Rotation, Vector3 Half, float Radius)
{
    private Vector3 Arm => Vector3.Transform(new Vector3(0, Half.Y, 0), Rotation);

    public static WorldShape Sphere(Vector3 center, float radius) =>
        new(ShapeKind.Sphere, center, Quaternion.Identity, Vector3.Zero, radius);

    public static WorldShape Capsule(Vector3 center, Quaternion rotation, float radius, float height) =>
        new(ShapeKind.Capsule, center, rotation, new Vector3(0, Math.Max((height / 2) - radius, 0), 0), radius);

    public static WorldShape Box(Vector3 center, Quaternion rotation, Vector3 half) =>
        new(ShapeKind.Box, center, rotation, half, 0);

    public Bounds Bounds
    {
        get
        {
            var reach = Kind switch
            {
                ShapeKind.Sphere => new Vector3(Radius),
                ShapeKind.Capsule => Vector3.Abs(Arm) + new Vector3(Radius),
                _ => Vector3.Abs(Vector3.Transform(new Vector3(Half.X, 0, 0), Rotation))
                    + Vector3.Abs(Vector3.Transform(new Vector3(0, Half.Y, 0), Rotation))
                    + Vector3.Abs(Vector3.Transform(new Vector3(0, 0, Half.Z), Rotation)),
            };

            return new Bounds(Center - reach, Center + reach);
        }
    }

    /// <summary>The point of the volume that is nearest to a place; the place itself, if it lies inside.</summary>
    public Vector3 NearestPoint(Vector3 to)
    {
        var core = NearestCorePoint(to);
        var away = to - core;
        var distance = away.Length();
        return distance <= Radius ? to : core + (away * (Radius / distance));
    }

    public bool TouchesSphere(Vector3 center, float radius) =>
        Vector3.DistanceSquared(NearestCorePoint(center), center) <= (radius + Radius) * (radius + Radius);

    /// <summary>From a place to the surface; 0 inside.</summary>
    public float DistanceTo(Vector3 place) => Math.Max(Vector3.Distance(NearestCorePoint(place), place) - Radius, 0);

    public WorldShape Moved(Vector3 by) => this with { Center = Center + by };

    /// <summary>The nearest point of the box, segment or point without its thickness.</summary>
    private Vector3 NearestCorePoint(Vector3 to)
    {
        if (Kind == ShapeKind.Sphere)
            return Center;

        if (Kind == ShapeKind.Capsule)
        {
            var arm = Arm;
            var length = arm.LengthSquared();
            return length == 0 ? Center : Center + (arm * Math.Clamp(Vector3.Dot(to - Center, arm) / length, -1, 1));
        }

        var local = Vector3.Transform(to - Center, Quaternion.Conjugate(Rotation));
        return Center + Vector3.Transform(Vector3.Clamp(local, -Half, Half), Rotation);
    }
}
