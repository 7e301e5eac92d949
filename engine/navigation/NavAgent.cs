using System.Numerics;

namespace Engine;

/// <summary>
/// Walks an object to a destination, round obstacles and other agents. On an object with a <see cref="Body"/> walls
/// stop it, and pushes of that body add to its steps and fade. An agent whose body has no collider switched on is in
/// no other agent's way.
/// </summary>
public sealed class NavAgent : Component
{
    [Authored]
    public float Radius { get; set; } = 0.35f;

    [Authored]
    public float MaxSpeed { get; set; } = 2;

    /// <summary>Degrees per second.</summary>
    [Authored]
    public float TurnSpeed { get; set; } = 360;

    /// <summary>Within this distance of its destination, seen from above, the agent has reached it.</summary>
    [Authored]
    public float ReachDistance { get; set; } = 0.1f;

    /// <summary>Lets the agent walk. Even if it may not, others can make it step aside.</summary>
    [Authored]
    public bool MayMove { get; set; } = true;

    /// <summary>Lets the agent face the way it walks.</summary>
    [Authored]
    public bool MayTurn { get; set; } = true;

    /// <summary>Lets others through: they walk on as if it weren't there, and push it aside.</summary>
    public bool GivesWay { get; set; }

    /// <summary>Where to go; may be set in every frame. Setting it lets a stopped agent walk on.</summary>
    public Vector3 Destination
    {
        get;
        set
        {
            field = value;
            IsStopped = false;
            Route.Begin(value);
        }
    }

    /// <summary>Stands until its destination is set. An agent that has none yet is stopped.</summary>
    public bool IsStopped { get; set; } = true;

    public Vector3 Position => Body?.Position ?? Pose?.Position ?? Transform.Position;

    /// <summary>How the agent walks at present, pushes left out.</summary>
    public Vector3 Velocity { get; internal set; }

    /// <summary>The agent stands at its destination.</summary>
    public bool HasReached => !IsStopped && Vector3.Distance(Position.Flat(), Destination.Flat()) <= ReachDistance;

    /// <summary>
    /// The way is at its end, told once each time the destination was set. If the destination can't be reached, this is
    /// the nearest place that can, and <see cref="HasReached"/> stays false.
    /// </summary>
    public event Action? Arrived;

    internal Route Route { get; } = new();

    internal Body? Body { get; private set; }

    /// <summary>Smooths the steps of an agent without a body.</summary>
    internal SteppedPose? Pose { get; private set; }

    protected internal override void OnEnable()
    {
        Body = Get<Body>();
        Pose = Body is null ? new SteppedPose(Transform) : null;
        World.Navigation.Crowd.Add(this);

        if (Pose is not null)
            World.Physics.Poses.Add(Pose);
    }

    protected internal override void OnDisable()
    {
        World.Navigation.Crowd.Remove(this);

        if (Pose is not null)
            World.Physics.Poses.Remove(Pose);

        if (Body is not null)
            Body.Steering = null;

        Route.Forget();
        Velocity = Vector3.Zero;
        IsStopped = true;
        GivesWay = false;
    }

    /// <summary>Takes one step, and makes way for others by a shift.</summary>
    internal void Walk(Vector3 velocity, Vector3 shift, Ways? ways, float seconds)
    {
        Velocity = velocity.LengthSquared() < 1e-6f ? Vector3.Zero : velocity;
        Pose?.Begin();

        if (MayMove && Velocity != Vector3.Zero)
            FaceAndLevel(ways, seconds);

        if (Body is { IsKinematic: false })
            Body.Steering = Velocity + (shift / seconds);
        else if (MayMove || Body is null)
            Go(Transform.Position + (Velocity * seconds) + shift, ways);

        Pose?.End();
    }

    internal void TellArrival()
    {
        if (IsRunning && Route.TakeArrival())
            World.Log.Guard(this, static agent => agent.Arrived?.Invoke());
    }

    private void FaceAndLevel(Ways? ways, float seconds)
    {
        if (MayTurn && Velocity.Length() > MaxSpeed * 0.2f)
        {
            var rotation = Maths.RotateTowards(Transform.Rotation, Maths.LookRotation(Velocity), TurnSpeed * seconds);

            if (Body is null)
                Transform.Rotation = rotation;
            else
                Body.RotateTo(rotation);
        }

        if (ways is not null && Transform.Position.Y != ways.Height)
            Transform.Position = Transform.Position with { Y = Maths.MoveTowards(Transform.Position.Y, ways.Height, seconds * 4) };
    }

    /// <summary>Without a body to be stopped by walls, the agent keeps to walkable ground.</summary>
    private void Go(Vector3 next, Ways? ways)
    {
        if (next == Transform.Position)
            return;

        next = ways?.Grid.Hold(Transform.Position, next) ?? next;

        if (Body is null)
            Transform.Position = next;
        else
            Body.MoveTo(next);
    }
}
