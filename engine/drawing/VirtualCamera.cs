using System.Numerics;

namespace Engine;

/// <summary>
/// A view that the main camera can take. Its object's pose is the camera's pose; with something to follow or to look at,
/// that pose is set anew every frame.
/// </summary>
public sealed class VirtualCamera : Component
{
    /// <summary>The highest one among the active cameras is live.</summary>
    [Authored]
    public int Priority { get; set; } = 10;

    /// <summary>Degrees from the top of the picture to its bottom.</summary>
    [Authored]
    public float FieldOfView { get; set; } = 45;

    /// <summary>What the camera keeps its distance to.</summary>
    [Authored]
    public Transform? FollowTarget { get; set; }

    /// <summary>From the followed target to the camera, along the world's axes.</summary>
    [Authored]
    public Vector3 FollowOffset { get; set; }

    /// <summary>What the camera turns to.</summary>
    [Authored]
    public Transform? LookTarget { get; set; }

    /// <summary>
    /// Off, signs and bars aren't drawn while this camera is live, whether they hang in the scene or lie over it in a canvas
    /// whose order is below 0. For the shots of a film.
    /// </summary>
    [Authored]
    public bool ShowsWorldCanvases { get; set; } = true;

    public CameraPose Pose => new(Transform.Position, Transform.Rotation, FieldOfView);

    protected internal override void OnEnable() => World.Cameras.Add(this);

    protected internal override void OnDisable() => World.Cameras.Remove(this);

    internal void Follow()
    {
        if (FollowTarget is { Object.IsDestroyed: false } followed)
            Transform.Position = followed.Position + FollowOffset;

        if (LookTarget is { Object.IsDestroyed: false } seen)
            Transform.Rotation = Maths.LookRotation(seen.Position - Transform.Position);
    }
}
