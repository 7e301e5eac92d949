using Game.Events;

namespace Game.Core;

/// <summary>Shows what a tutorial step, a dialogue or a lost wave points at.</summary>
public sealed class TutorialObserveCameraState : BaseCameraState
{
    public TutorialObserveCameraState(CameraController camera, CameraSMController statesController) : base(camera) => Listeners
        .On<CameraEvents.OnCameraTutorialFocus>(e => camera.ObserveObject(e.Target, e.IsReversed))
        .On<CameraEvents.OnCameraGroupTutorialFocus>(e => camera.ObserveObjectsGroup(e.Targets, e.IsReversed))
        .On<CameraEvents.OnTutorialObserveComplete>(_ => statesController.SetState(CameraType.Following));
}
