using Game.Events;

namespace Game.Core;

/// <summary>Flies to a task's target and back.</summary>
public sealed class TaskObserveCameraState : BaseCameraState
{
    public TaskObserveCameraState(CameraController camera) : base(camera) => Listeners
        .On<TaskEvents.Observe.OnCameraTargetFocus>(e => camera.ObserveObject(e.Target, isReversed: true));
}
