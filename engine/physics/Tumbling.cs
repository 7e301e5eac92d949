/*
 * Runs the physics library's world for the bodies handed to Take, which creates that world on
 * first use and gives each body its Tumbler. Step first brings the static copies of solid
 * colliders up to date, then ties joints whose two bodies both tumble, and only then lets the
 * library move everything. Filter is called back by the library to decide which shapes may
 * collide. Drop takes a body out again, along with the ties at either end of it.
 */
using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Jitter2.Dynamics.Constraints;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>
/// Bodies that fall over, roll and come to rest: ragdolls and debris. The physics library moves them, among copies of
/// all solid colliders that they can meet.
/// </summary>
internal sealed class Tumbling(World world) : IBroadPhaseFilter, IDisposable
{
    private readonly List<Body> _bodies = [];
    private readonly List<Joint> _joints = [];
    private readonly Dictionary<Collider, Obstacle> _obstacles = [];
    private readonly List<Collider> _solids = [];
    private Jitter2.World? _library;

    public void Add(Joint joint) => _joints.Add(joint);

    public void Remove(Joint joint)
    {
        _joints.Remove(joint);
        // A joint that was never tied has no ties to remove, so this works even before there is a
        // library world.
        Untie(joint);
    }

    /// <summary>Begins to move a body, or goes on.</summary>
    public void Take(Body body)
    {
        _library ??= new Jitter2.World { BroadPhaseFilter = this };

        if (body.Tumbler is null)
        {
            body.Tumbler = new Tumbler(_library, body);
            _bodies.Add(body);
        }

        // A new Tumbler has no pose in the library until this first Push, and one that goes on
        // gets what the game has changed.
        body.Tumbler.Push();
    }

    public void Drop(Body body)
    {
        if (body.Tumbler is null)
            return;

        // The joint may sit on this body or on the one that hangs on it. Emptying its ties while
        // the rigid body still exists also lets Step tie it again if the body is taken once more.
        foreach (var joint in _joints)
        {
            if (joint.ConnectedTo == body || joint.Object == body.Object)
                Untie(joint);
        }

        _library!.Remove(body.Tumbler.Rigid);
        _bodies.Remove(body);
        body.Tumbler = null;
    }

    public void Step(float seconds)
    {
        // Past this line a body has been taken, so the library world exists.
        if (_bodies.Count == 0)
            return;

        _library!.Gravity = world.Physics.Gravity;
        CopyObstacles();

        foreach (var joint in _joints)
        {
            if (joint.Ties.Length == 0)
                Tie(joint);
        }

        _library.Step(seconds, multiThread: false);
    }

    public void ForgetDestroyed()
    {
        _solids.Clear();
        // Layers don't matter here: only copies that are no longer current go.
        DropObstacles(unlessOn: LayerMask.All);
    }

    public void Dispose() => _library?.Dispose();

    bool IBroadPhaseFilter.Filter(IDynamicTreeProxy one, IDynamicTreeProxy other)
    {
        // Every shape in the library needs a rigid body tagged with a Collider, or these casts
        // fail. Either side may be the limb, hence the test both ways round.
        var (first, second) = ((Collider)((RigidBodyShape)one).RigidBody.Tag!, (Collider)((RigidBodyShape)other).RigidBody.Tag!);
        return world.Layers.Meet(first.Object.Layer, second.Object.Layer) && !AreJoined(first, second) && !AreJoined(second, first);
    }

    /// <summary>
    /// An arm with a joint to the trunk is joined when passed as limb, not as trunk. An unset
    /// ConnectedTo matches nothing, not even a collider whose Mover is null.
    /// </summary>
    private static bool AreJoined(Collider limb, Collider trunk) =>
        limb.Mover?.Get<Joint>() is { ConnectedTo: { } body } && body == trunk.Mover;

    private void CopyObstacles()
    {
        var layers = LayerMask.None;

        foreach (var body in _bodies)
            layers |= world.Layers.MetBy(body.Colliders[0].Object.Layer);

        _solids.Clear();
        world.Physics.Colliders.FindSolids(layers, _solids);
        // Has to come before the loop, which would otherwise find a copy of the wrong size and
        // merely move it. Once dropped, it is built anew there.
        DropObstacles(unlessOn: layers);

        foreach (var solid in _solids)
        {
            if (solid.Mover?.Tumbler is not null)
                continue;

            if (!_obstacles.TryGetValue(solid, out var known))
                known = new Obstacle(NewObstacle(solid), solid.Presence, solid.Shape);

            // Copies left over have kept their Half and Radius, so it is enough to place them
            // again. They jump there without any velocity.
            if (known.Shape != solid.Shape)
            {
                known.Rigid.Position = solid.Shape.Center;
                known.Rigid.Orientation = solid.Shape.Rotation;
            }

            _obstacles[solid] = known with { Shape = solid.Shape };
        }
    }

    /// <summary>Removes the copies of all colliders but current ones on some layers.</summary>
    private void DropObstacles(LayerMask unlessOn)
    {
        foreach (var (collider, obstacle) in _obstacles)
        {
            if (IsCurrent(collider, obstacle) && unlessOn.Contains(collider.Object.Layer))
                continue;

            _library!.Remove(obstacle.Rigid);
            _obstacles.Remove(collider);
        }
    }

    /// <summary>Still solid, as large as before, and not tumbling itself.</summary>
    private static bool IsCurrent(Collider collider, in Obstacle copy) =>
        collider.Presence == copy.Presence && !collider.IsTrigger && collider.Mover?.Tumbler is null
        && collider.Shape.Half == copy.Shape.Half && collider.Shape.Radius == copy.Shape.Radius;

    private RigidBody NewObstacle(Collider solid)
    {
        var rigid = _library!.CreateRigidBody();
        rigid.Tag = solid;
        // The shape sits right at the rigid body's centre, so unlike in a Tumbler no offset is
        // needed.
        rigid.AddShape(Tumbler.NewShape(solid.Shape));
        rigid.Position = solid.Shape.Center;
        rigid.Orientation = solid.Shape.Rotation;
        rigid.MotionType = MotionType.Static;
        return rigid;
    }

    private void Tie(Joint joint)
    {
        // Without both tumblers the ties stay empty, and Step tries again next time.
        if (joint.Get<Body>()?.Tumbler is not { } limb || joint.ConnectedTo?.Tumbler is not { } trunk)
            return;

        JVector axis = joint.Transform.Up;
        var socket = _library!.CreateConstraint<BallSocket>(trunk.Rigid, limb.Rigid);
        socket.Initialize(joint.Transform.Position);
        var cone = _library.CreateConstraint<ConeLimit>(trunk.Rigid, limb.Rigid);
        // Measured from the pose at this moment: with a Swing of 40 the limb's up axis may lean 0
        // to 40 degrees to any side, and with a Twist of 15 it may turn from -15 to 15 about it.
        cone.Initialize(axis, AngularLimit.FromDegree(0, joint.Swing));
        var twist = _library.CreateConstraint<TwistAngle>(trunk.Rigid, limb.Rigid);
        twist.Initialize(axis, axis, AngularLimit.FromDegree(-joint.Twist, joint.Twist));
        joint.Ties = [socket, cone, twist];
    }

    private void Untie(Joint joint)
    {
        foreach (var tie in joint.Ties)
            _library!.Remove(tie);

        joint.Ties = [];
    }

    /// <summary>
    /// Presence and Shape are those of the collider when it was last copied, for IsCurrent to
    /// compare with the present ones.
    /// </summary>
    private readonly record struct Obstacle(RigidBody Rigid, int Presence, WorldShape Shape);
}
