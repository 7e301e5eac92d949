using System.Numerics;

namespace Engine;

/// <summary>Carries out what bodies were asked to do, in the order in which they were switched on.</summary>
internal sealed class Bodies(World world, ColliderIndex colliders)
{
    private readonly List<Body> _bodies = [];
    private readonly Walk _walk = new(world, colliders);

    public void Add(Body body) => _bodies.Add(body);

    public void Remove(Body body) => _bodies.Remove(body);

    public void Step(float seconds)
    {
        foreach (var body in _bodies)
        {
            var start = body.Transform.Position;
            body.BeginStep();

            if (body.IsKinematic)
                GoExactly(body);
            else if (body.IsUpright)
                _walk.Step(body, seconds);
            else
                Fly(body, seconds);

            body.EndStep();
            body.Travel = body.Transform.Position - start;
            body.RequestedPosition = null;
            body.RequestedRotation = null;
            body.Force = Vector3.Zero;
        }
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
        var pull = body.Force / body.Mass;

        if (body.UsesGravity)
            pull += world.Physics.Gravity;

        if (body.RequestedPosition is null && (body.Velocity != Vector3.Zero || pull != Vector3.Zero))
            body.Transform.Position += (body.Velocity * seconds) + (pull * (seconds * seconds / 2));

        if (body.RequestedRotation is null && body.AngularVelocity.Length() is > 0 and var speed)
        {
            var turn = Quaternion.CreateFromAxisAngle(body.AngularVelocity / speed, speed * seconds);
            body.Transform.Rotation = Quaternion.Normalize(turn * body.Transform.Rotation);
        }

        GoExactly(body);
        body.Velocity += pull * seconds;
    }
}
