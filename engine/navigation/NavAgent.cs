using System.Numerics;

namespace Engine;

/// <summary>
/// Walks an object to a destination, round obstacles and other agents. On an object with a <see cref="Body"/> walls
/// stop it, and pushes of that body add to its steps and fade.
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

    /// <summary>Within this distance of its destination the agent has reached it.</summary>
    [Authored]
    public float ReachDistance { get; set; } = 0.2f;

    /// <summary>Lets the agent walk. Others still make it step aside.</summary>
    [Authored]
    public bool MayMove { get; set; } = true;

    /// <summary>Lets the agent face the way it walks.</summary>
    [Authored]
    public bool MayTurn { get; set; } = true;

    /// <summary>Where to go; may be set in every frame. A new destination lets a stopped agent walk on.</summary>
    public Vector3 Destination { get; set; }

    /// <summary>Stands until it gets a new destination.</summary>
    public bool IsStopped { get; set; }

    public Vector3 Position => Transform.Position;

    public Vector3 Velocity { get; private set; }

    /// <summary>The agent stands at its destination.</summary>
    public bool HasReached { get; private set; }

    /// <summary>Stands on walkable ground.</summary>
    public bool IsOnGround => true;

    /// <summary>
    /// The way is at its end, once for each destination. If the destination can't be reached, this is the nearest
    /// place, and <see cref="HasReached"/> stays false.
    /// </summary>
    public event Action? Arrived;

    internal void Arrive() => Arrived?.Invoke();
}
