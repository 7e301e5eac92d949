namespace Game.Core;

/// <summary>Turns an object the way the camera looks. Canvases can do that by themselves: "facesCamera".</summary>
public sealed class CameraFocuser : Component
{
    protected override void OnAfterFrame() => Transform.Rotation = World.Cameras.Pose.Rotation;
}
