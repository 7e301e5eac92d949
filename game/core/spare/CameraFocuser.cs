namespace Game.Core;

/// <summary>Turns an object the way the camera looks. Canvases can do that by themselves: "facesCamera".</summary>
public sealed class CameraFocuser : Component
{
    /// <summary>The children face forward, as models do, and have to be turned round to face the camera.</summary>
    [Authored] private readonly bool _isReversed = true;

    protected override void OnStart()
    {
        if (!_isReversed)
            return;

        foreach (var child in Transform.Children)
            child.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI) * child.LocalRotation;
    }

    protected override void OnAfterFrame() => Transform.Rotation = World.Cameras.Pose.Rotation;
}
