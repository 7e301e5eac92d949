/*
 * Moves its virtual camera in one step, with no flight of its own, to the pose that the model's
 * OnSetAt hands over.
 */
namespace Game.Entity;

/// <summary>Puts the camera where a scene wants it.</summary>
public sealed class PositioningSetCameraView : CameraView
{
    [Authored, FillsItself] private readonly VirtualCamera _vc = null!;

    public override void OnSubscribeEvents() => Model.OnSetAt += OnSetAt;

    public override void OnUnsubscribeEvents() => Model.OnSetAt -= OnSetAt;

    private void OnSetAt(Vector3 position, Quaternion rotation) => _vc.Transform.SetPose(position, rotation);
}
