using System.Numerics;

namespace Engine;

/// <summary>Moves upright bodies: in short strides, each followed by a push out of whatever they have walked into, or what has moved into them.</summary>
internal sealed class Walk(World world, ColliderIndex colliders)
{
    // Lower things are stepped over, and flatter slopes are ground.
    private const float StepHeight = 0.25f;
    private const float GroundSlope = 0.7f;

    /// <summary>In this time an upright body loses two thirds of a push.</summary>
    private const float BalanceSeconds = 0.2f;

    /// <summary>Metres that a walker is led along the surface of something round, for each metre that he walks into it.</summary>
    private const float Deflection = 0.5f;

    private const int Attempts = 4;

    private readonly List<Collider> _near = new(256);

    public void ForgetDestroyed() => _near.Clear();

    public void Step(Body body, float seconds)
    {
        if (body.RequestedRotation is { } rotation)
            body.Transform.Rotation = rotation;

        var way = TakeWay(body, seconds);
        colliders.Refresh();
        var start = body.Transform.Position;
        var position = start;
        var strides = Strides(body, way);

        for (var stride = 0; stride < strides; stride++)
        {
            position += way / strides;

            foreach (var own in body.Colliders)
            {
                if (!own.IsTrigger)
                    position += WayOut(body, own, own.Shape.Moved(position - start), way);
            }
        }

        if (position != start)
            body.Transform.Position = position;
    }

    private Vector3 TakeWay(Body body, float seconds)
    {
        body.Velocity += body.Force / body.Mass * seconds;

        if (body.UsesGravity)
            body.Velocity += world.Physics.Gravity * seconds;
        else
            body.Velocity = body.Velocity.Flat();

        var way = (body.Velocity + (body.Steering ?? Vector3.Zero)) * seconds;

        if (body.RequestedPosition is { } wanted)
            way += wanted - body.Transform.Position;

        var kept = body.Velocity * MathF.Exp(-seconds / BalanceSeconds);
        body.Velocity = kept.Flat().LengthSquared() < 1e-4f ? new Vector3(0, body.Velocity.Y, 0) : kept with { Y = body.Velocity.Y };
        return way;
    }

    /// <summary>Short enough that the body's middle never gets past the surface of a wall.</summary>
    private static int Strides(Body body, Vector3 way)
    {
        var reach = float.PositiveInfinity;

        foreach (var collider in body.Colliders)
        {
            if (collider.IsTrigger)
                continue;

            var half = collider.Shape.Bounds.Size / 2;
            reach = Math.Min(reach, Math.Min(half.X, half.Z));
        }

        return 1 + (int)Math.Min(way.Length() / Math.Max(reach * 0.9f, 0.05f), 1000);
    }

    private Vector3 WayOut(Body body, Collider own, WorldShape shape, Vector3 way)
    {
        var isStanding = way == Vector3.Zero && body.Steering is null;
        var moved = Vector3.Zero;
        var bounds = shape.Bounds;
        _near.Clear();
        colliders.FindInBox(bounds.Grown(0.1f), world.Layers.MetBy(own.Object.Layer), triggers: false, _near);

        for (var attempt = 0; attempt < Attempts; attempt++)
        {
            var push = Vector3.Zero;

            foreach (var other in _near)
            {
                // Overlaps with other bodies are resolved in the first round only, and by those who walk; those with walls in every round.
                if (other.Mover == body || ((attempt > 0 || isStanding) && Yielding(body, other) < 1))
                    continue;

                var wayOut = WayOut(body, shape.Moved(moved + push), other);
                push += LeadsRound(body, other) ? Deflected(wayOut, way) : wayOut;
            }

            if (push == Vector3.Zero)
                break;

            moved += push;
        }

        return moved;
    }

    private static Vector3 WayOut(Body body, in WorldShape shape, Collider other)
    {
        var yielding = Yielding(body, other);

        if (yielding == 0)
            return Vector3.Zero;

        if (!body.UsesGravity && other.Shape.Bounds.Max.Y <= shape.Bounds.Min.Y + StepHeight)
            return Vector3.Zero;

        if (!ShapePairs.Overlap(shape, other.Shape, out var wayOut, out var depth) || depth <= 0)
            return Vector3.Zero;

        if (body.UsesGravity && wayOut.Y > GroundSlope)
        {
            body.Velocity = body.Velocity with { Y = Math.Max(body.Velocity.Y, 0) };
            return new Vector3(0, depth / wayOut.Y, 0);
        }

        var aside = wayOut.Flat().Direction();

        if (aside == Vector3.Zero)
            return Vector3.Zero;

        body.Velocity -= aside * Math.Min(Vector3.Dot(body.Velocity, aside), 0);
        return aside * (depth * yielding / Math.Max(Vector3.Dot(aside, wayOut), 0.5f));
    }

    /// <summary>Whoever walks straight at something round, like a tree, is led past it. People give way instead, and agents find their own way.</summary>
    private static bool LeadsRound(Body body, Collider other) => other.Shape.Kind != ShapeKind.Box && body.Steering is null && Yielding(body, other) == 1;

    /// <summary>The way out, and a step along the surface to the side that the walker tends to.</summary>
    private static Vector3 Deflected(Vector3 wayOut, Vector3 way)
    {
        var along = Vector3.Cross(wayOut, Vector3.UnitY) * Deflection;
        return wayOut + (Vector3.Dot(along, way) < 0 ? -along : along);
    }

    /// <summary>The part of the way out that a body has to go: all of it before a wall, less before a lighter body.</summary>
    private static float Yielding(Body body, Collider other)
    {
        if (other.Mover is not { IsKinematic: false, IsUpright: true } mover)
            return 1;

        // Agents keep out of each other's way by themselves.
        return body.Steering is not null && mover.Steering is not null ? 0 : mover.Mass / (mover.Mass + body.Mass);
    }
}
