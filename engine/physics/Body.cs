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
    /// <summary>Goes exactly where it is told: no wall, push or gravity moves it.</summary>
    [Authored]
    public bool IsKinematic { get; set; }

    /// <summary>Stands on its feet and slides along walls, like people do. Otherwise it tumbles freely.</summary>
    [Authored]
    public bool IsUpright { get; set; } = true;

    [Authored]
    public bool UsesGravity { get; set; }

    [Authored]
    public float Mass { get; set; } = 1;

    /// <summary>Metres per second. It stays until something changes it.</summary>
    public Vector3 Velocity { get; set; }

    /// <summary>Radians per second about the world's axes.</summary>
    public Vector3 AngularVelocity { get; set; }

    public Vector3 Position => Transform.Position;

    public Quaternion Rotation => Transform.Rotation;

    /// <summary>Asks the next physics step to move the body there. The last request wins, and walls stop it.</summary>
    public void MoveTo(Vector3 position) => Transform.Position = position;

    /// <summary>Asks the next physics step to turn the body. The last request wins.</summary>
    public void RotateTo(Quaternion rotation) => Transform.Rotation = rotation;

    /// <summary>Changes the velocity at once, whatever the mass.</summary>
    public void Push(Vector3 velocityChange) => Velocity += velocityChange;

    /// <summary>Pulls at the body during the next physics step. Call it in every step for a lasting force.</summary>
    public void AddForce(Vector3 force) => Velocity += force / Mass * Clock.Step;
}
