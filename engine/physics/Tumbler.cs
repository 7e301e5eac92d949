/*
 * Couples a Body with a rigid body of the physics library. The constructor builds the rigid body
 * from the colliders that aren't triggers, Push writes the game's pose, velocities and force into
 * it, and Pull writes the outcome of a library step back. Pull also keeps the pose it left behind,
 * by which the next Push can tell whether the body was moved meanwhile.
 */
using System.Numerics;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>One body that the physics library moves. The library's position is the centre of mass, not the object's origin.</summary>
internal sealed class Tumbler
{
    private readonly Body _body;
    private readonly Vector3 _middle;
    private Vector3 _position;
    private Quaternion _rotation;

    public Tumbler(Jitter2.World library, Body body)
    {
        _body = body;
        Rigid = library.CreateRigidBody();
        var back = Quaternion.Conjugate(body.Transform.Rotation);
        var solids = body.Colliders.Where(collider => !collider.IsTrigger).ToList();
        // The plain mean of the centres, whatever the shapes' sizes: in an unturned body, centres
        // at x 1 and 3 give 2, and offsets of -1 and 1. At least one solid collider is required,
        // or solids[0] below throws.
        var middle = solids.Aggregate(Vector3.Zero, (sum, collider) => sum + collider.Shape.Center) / solids.Count;
        _middle = Vector3.Transform(middle - body.Transform.Position, back);

        foreach (var solid in solids)
        {
            var offset = Vector3.Transform(solid.Shape.Center - middle, back);
            var turn = JMatrix.CreateFromQuaternion(back * solid.Shape.Rotation);
            Rigid.AddShape(new TransformedShape(NewShape(solid.Shape), offset, turn));
        }

        Rigid.SetMassInertia(body.Mass);
        // The broad phase filter casts this tag to Collider, so the first solid's layer stands for
        // all shapes of the body.
        Rigid.Tag = solids[0];
    }

    public RigidBody Rigid { get; }

    public static RigidBodyShape NewShape(in WorldShape shape) => shape.Kind switch
    {
        ShapeKind.Sphere => new SphereShape(Math.Max(shape.Radius, 0.01f)),
        ShapeKind.Capsule => new CapsuleShape(Math.Max(shape.Radius, 0.01f), shape.Half.Y * 2),
        _ => new BoxShape(Vector3.Max(shape.Half * 2, new Vector3(0.01f))),
    };

    /// <summary>Hands over what the game has changed since the last step.</summary>
    public void Push()
    {
        var position = _body.RequestedPosition ?? _body.Transform.Position;
        var rotation = _body.RequestedRotation ?? _body.Transform.Rotation;

        // Others may have set and taken back the pose meanwhile, which leaves traces in the last digits.
        if (Vector3.DistanceSquared(position, _position) > 1e-8f || MathF.Abs(Quaternion.Dot(rotation, _rotation)) < 0.999999f)
        {
            // A distance of 0.0001 or a turn of about 0.16 degrees leads here. The first Push
            // always does, because _rotation is still all zeros and the dot product therefore 0.
            Rigid.Orientation = rotation;
            Rigid.Position = position + Vector3.Transform(_middle, rotation);
        }

        // Pull leaves both equal, so a difference is a later change. This has to precede the force
        // below, which adds to the velocity.
        if (_body.Velocity != (Vector3)Rigid.Velocity)
            Rigid.Velocity = _body.Velocity;

        if (_body.AngularVelocity != (Vector3)Rigid.AngularVelocity)
            Rigid.AngularVelocity = _body.AngularVelocity;

        Rigid.AffectedByGravity = _body.UsesGravity;

        // The library would spread a force over the following step.
        if (_body.Force != Vector3.Zero)
            Rigid.Velocity += _body.Force / _body.Mass * Clock.Step;
    }

    public void Pull()
    {
        _rotation = Rigid.Orientation;
        _position = Rigid.Position - Vector3.Transform(_middle, _rotation);
        _body.Transform.SetPose(_position, _rotation);
        // Read back because the transform may return slightly other digits than it was given, and
        // Push compares with what it returns.
        _position = _body.Transform.Position;
        _rotation = _body.Transform.Rotation;
        _body.Velocity = Rigid.Velocity;
        _body.AngularVelocity = Rigid.AngularVelocity;
    }
}
