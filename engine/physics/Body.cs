using System.Numerics;

namespace Engine;

/// <summary>
/// Lets physics move an object together with the colliders on it and below it. Moves are requests that the next
/// physics step carries out; setting the transform instead is a teleport.
/// <para>
/// Between two steps the transform shows a blend of their poses, so that everything moves smoothly at any frame rate.
/// <see cref="Position"/> and <see cref="Rotation"/> are those of the last step.
/// </para>
/// </summary>
public sealed class Body : Component
{
    private SteppedPose? _pose;

    /// <summary>Goes exactly where it is told: no wall, push or gravity moves it.</summary>
    [Authored]
    public bool IsKinematic { get; set; }

    /// <summary>
    /// Stays on its feet, slides along walls and catches itself after a push, like people do. Otherwise it flies and
    /// tumbles freely: shots, thrown things, ragdolls.
    /// </summary>
    [Authored]
    public bool IsUpright { get; set; } = true;

    [Authored]
    public bool UsesGravity { get; set; }

    /// <summary>Of two bodies that walk into each other, the lighter one gives way more.</summary>
    [Authored]
    public float Mass { get; set; } = 1;

    /// <summary>Metres per second. An upright body loses it quickly, any other keeps it.</summary>
    public Vector3 Velocity { get; set; }

    /// <summary>Radians per second about the world's axes. An upright body doesn't spin.</summary>
    public Vector3 AngularVelocity { get; set; }

    public Vector3 Position => _pose?.Position ?? Transform.Position;

    public Quaternion Rotation => _pose?.Rotation ?? Transform.Rotation;

    internal Vector3? RequestedPosition { get; set; }

    internal Quaternion? RequestedRotation { get; set; }

    internal Vector3 Force { get; set; }

    /// <summary>What an agent adds to the velocity in this step, or nothing while no agent steers.</summary>
    internal Vector3? Steering { get; set; }

    /// <summary>How far the last step has moved the body.</summary>
    internal Vector3 Travel { get; private set; }

    /// <summary>Moves the body while it tumbles.</summary>
    internal Tumbler? Tumbler { get; set; }

    internal List<Collider> Colliders { get; } = [];

    /// <summary>Asks the next physics step to move the body there. The last request wins, and walls stop an upright body.</summary>
    public void MoveTo(Vector3 position) => RequestedPosition = position;

    /// <summary>Asks the next physics step to turn the body. The last request wins.</summary>
    public void RotateTo(Quaternion rotation) => RequestedRotation = rotation;

    /// <summary>Changes the velocity at once, whatever the mass.</summary>
    public void Push(Vector3 velocityChange) => Velocity += velocityChange;

    /// <summary>Pulls at the body during the next physics step. Call it in every step for a lasting force.</summary>
    public void AddForce(Vector3 force) => Force += force;

    internal void BeginStep() => _pose!.Begin();

    internal void EndStep()
    {
        _pose!.End();
        Travel = _pose.Travel;
        RequestedPosition = null;
        RequestedRotation = null;
        Force = Vector3.Zero;
    }

    protected internal override void OnCreate()
    {
        _pose = new SteppedPose(Transform);

        // Colliders that were there first have to learn of their body.
        var colliders = new List<Collider>();
        Object.GetAllInChildren(colliders, includeInactive: true);

        foreach (var collider in colliders)
            collider.MarkChanged();
    }

    protected internal override void OnEnable()
    {
        _pose!.Reset();
        World.Physics.Poses.Add(_pose);
        World.Physics.Bodies.Add(this);
    }

    protected internal override void OnDisable()
    {
        World.Physics.Poses.Remove(_pose!);
        World.Physics.Bodies.Remove(this);
        RequestedPosition = null;
        RequestedRotation = null;
        Velocity = AngularVelocity = Force = Travel = Vector3.Zero;
    }
}
