/*
 * Finds where a ray first meets a sphere, capsule or box, and the surface normal there. Ray moves
 * the ray into the shape's own frame, centred on zero with a capsule's segment along y, picks the
 * test for the kind and turns the normal back. Turning keeps lengths, so the distance needs no
 * conversion. Distance and normal count only when the result is true.
 */
using System.Numerics;

namespace Engine;

/// <summary>Rays against single volumes. The direction has length 1; a ray that starts inside sees nothing.</summary>
internal static class ShapeRays
{
    public static bool Ray(in WorldShape shape, Vector3 origin, Vector3 direction, out float distance, out Vector3 normal)
    {
        var inverse = Quaternion.Conjugate(shape.Rotation);
        var start = shape.Kind == ShapeKind.Sphere ? origin - shape.Center : Vector3.Transform(origin - shape.Center, inverse);
        var along = shape.Kind == ShapeKind.Sphere ? direction : Vector3.Transform(direction, inverse);

        var hit = shape.Kind switch
        {
            ShapeKind.Sphere => Ball(start, along, shape.Radius, out distance, out normal),
            ShapeKind.Capsule => Capsule(start, along, shape.Half.Y, shape.Radius, out distance, out normal),
            _ => Box(start, along, shape.Half, out distance, out normal),
        };

        if (hit && shape.Kind != ShapeKind.Sphere)
            normal = Vector3.Transform(normal, shape.Rotation);

        return hit;
    }

    private static bool Ball(Vector3 start, Vector3 along, float radius, out float distance, out Vector3 normal)
    {
        // How far along the ray its nearest point to the centre lies. From (0, 0, -5) along +z at
        // radius 1: closing 5, outside 24, root 1, so distance 4 and normal (0, 0, -1).
        var closing = -Vector3.Dot(start, along);
        var outside = start.LengthSquared() - (radius * radius);
        var root = (closing * closing) - outside;
        (distance, normal) = (0, default);

        if (outside <= 0 || closing <= 0 || root < 0)
            return false;

        distance = closing - MathF.Sqrt(root);
        normal = (start + (along * distance)) / radius;
        return true;
    }

    private static bool Capsule(
        Vector3 start, Vector3 along, float halfLength, float radius, out float distance, out Vector3 normal)
    {
        // The round wall first; where it ends, the nearer cap takes over.
        var flatAlong = new Vector2(along.X, along.Z);
        var flatStart = new Vector2(start.X, start.Z);
        // Below 1 for a ray that tilts along y; dividing by it turns flat measures into distance
        // along the whole ray.
        var speed = flatAlong.LengthSquared();
        var outside = flatStart.LengthSquared() - (radius * radius);
        var closing = -Vector2.Dot(flatStart, flatAlong);
        var root = (closing * closing) - (speed * outside);
        (distance, normal) = (0, default);

        if (root < 0 || (outside > 0 && closing <= 0))
            return false;

        // Starting within the endless cylinder leaves wall at 0, so the start's own height
        // decides: between the ends it is inside, beyond them a cap is tested.
        var wall = outside <= 0 || speed == 0 ? 0 : (closing - MathF.Sqrt(root)) / speed;
        var height = start.Y + (along.Y * wall);

        if (MathF.Abs(height) <= halfLength)
        {
            distance = wall;
            normal = new Vector3(start.X + (along.X * wall), 0, start.Z + (along.Z * wall)) / radius;
            return outside > 0;
        }

        var cap = new Vector3(0, MathF.CopySign(halfLength, height), 0);
        return Ball(start - cap, along, radius, out distance, out normal);
    }

    private static bool Box(Vector3 start, Vector3 along, Vector3 half, out float distance, out Vector3 normal)
    {
        var enter = float.NegativeInfinity;
        var leave = float.PositiveInfinity;
        var side = 0;
        (distance, normal) = (0, default);

        for (var axis = 0; axis < 3; axis++)
        {
            // A ray parallel to these two faces never crosses them, and dividing by zero could
            // give NaN.
            if (along[axis] == 0)
            {
                if (MathF.Abs(start[axis]) > half[axis])
                    return false;

                continue;
            }

            // The face met first lies against the direction: half 1, start -3, along 1 gives near
            // 2 and far 4.
            var near = (-MathF.CopySign(half[axis], along[axis]) - start[axis]) / along[axis];
            var far = (MathF.CopySign(half[axis], along[axis]) - start[axis]) / along[axis];

            if (near > enter)
                (enter, side) = (near, axis);

            leave = Math.Min(leave, far);
        }

        // The ray is inside only between the last entry and the first exit. An entry at or below 0
        // means it starts inside or touching, or has the box behind it.
        if (enter <= 0 || enter > leave)
            return false;

        distance = enter;
        normal[side] = -MathF.Sign(along[side]);
        return true;
    }
}
