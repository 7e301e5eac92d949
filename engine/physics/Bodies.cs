/*
 * Runs one physics step for the bodies that are switched on. Move picks a way for each: kinematic
 * ones go where they are told, upright ones walk, free ones with a solid collider are left to
 * Tumbling, and the rest fly. Requests and forces must last until EndStep, which clears them.
 */
using System.Numerics;

namespace Engine;

/// <summary>Carries out what bodies were asked to do, in the order in which they were switched on.</summary>
internal sealed class Bodies(World world, ColliderIndex colliders)
{
    private readonly List<Body> _bodies = [];
    private readonly Walk _walk = new(world, colliders);

    public Tumbling Tumbling { get; } = new(world);

    public void Add(Body body) => _bodies.Add(body);

    public void Remove(Body body)
    {
        _bodies.Remove(body);
        Tumbling.Drop(body);
    }

    public void ForgetDestroyed()
    {
        _walk.ForgetDestroyed();
        Tumbling.ForgetDestroyed();
    }

    public void Step(float seconds)
    {
        // Also brings each body's collider list up to date, which Move reads to choose between
        // flying and tumbling.
        colliders.Refresh();

        foreach (var body in _bodies)
        {
            body.BeginStep();
            Move(body, seconds);
        }

        // Comes after the loop, when the other bodies have already moved.
        Tumbling.Step(seconds);

        // Parents were switched on first, so they don't drag along limbs that have their new pose already.
        foreach (var body in _bodies)
        {
            body.Tumbler?.Pull();
            body.EndStep();
        }
    }

    private void Move(Body body, float seconds)
    {
        // A free body that has only triggers, or no colliders, flies instead.
        if (!body.IsKinematic && !body.IsUpright && body.Colliders.Exists(static collider => !collider.IsTrigger))
        {
            Tumbling.Take(body);
            return;
        }

        // A body may have tumbled until its settings or colliders changed. This runs for those
        // that never did, too.
        Tumbling.Drop(body);

        if (body.IsKinematic)
            GoExactly(body);
        else if (body.IsUpright)
            _walk.Step(body, seconds);
        else
            Fly(body, seconds);
    }

    private static void GoExactly(Body body)
    {
        if (body.RequestedRotation is { } rotation)
            body.Transform.Rotation = rotation;

        if (body.RequestedPosition is { } position)
            body.Transform.Position = position;
    }

    private void Fly(Body body, float seconds)
    {
        // Force is divided by mass, gravity is not: a force of 10 on a mass of 2 adds 5.
        var pull = body.Force / body.Mass;

        if (body.UsesGravity)
            pull += world.Physics.Gravity;

        // Uses the velocity from before the step. With velocity 3, pull -10 and 0.1 seconds, it
        // moves 0.3 - 0.05 = 0.25, and the velocity ends at 2.
        if (body.RequestedPosition is null && (body.Velocity != Vector3.Zero || pull != Vector3.Zero))
            body.Transform.Position += (body.Velocity * seconds) + (pull * (seconds * seconds / 2));

        // The test for a speed above 0 also protects the division that makes the axis.
        if (body.RequestedRotation is null && body.AngularVelocity.Length() is > 0 and var speed)
        {
            var turn = Quaternion.CreateFromAxisAngle(body.AngularVelocity / speed, speed * seconds);
            body.Transform.Rotation = Quaternion.Normalize(turn * body.Transform.Rotation);
        }

        GoExactly(body);
        body.Velocity += pull * seconds;
    }
}
