using Game.Events;

namespace Game.Core;

/// <summary>The usual view of the player. Only here can scenes place the camera and change its field of view.</summary>
public sealed class FollowingCameraState : BaseCameraState
{
    public FollowingCameraState(CameraController camera) : base(camera) => Listeners
        .On<CameraEvents.OnCameraSetAt>(e => camera.SetAt(e.WorldPosition, e.WorldRotation))
        .On<CameraEvents.OnFOVIn>(e => camera.FOVIn(e.FOV, e.IsTemporary, e.Duration))
        .On<CameraEvents.OnFOVOut>(_ => camera.FOVOut());
}
