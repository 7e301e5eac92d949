using Game.Events;

namespace Game.Core;

/// <summary>Makes a camera live as long as it is current.</summary>
public abstract class BaseCameraState(CameraController? camera) : BaseState
{
    /// <summary>What it hears meanwhile.</summary>
    protected Listeners Listeners { get; } = new();

    public override void Enter()
    {
        camera?.SetAsActivate();
        Listeners.Add();
    }

    public override void Exit()
    {
        camera?.SetAsDeactivate();
        Listeners.Remove();
    }
}

/// <summary>Leaves the view where it is.</summary>
public sealed class NoneCameraState() : BaseCameraState(null);

public sealed class AttackCameraState(CameraController camera) : BaseCameraState(camera);

public sealed class FollowingCameraState : BaseCameraState
{
    public FollowingCameraState(CameraController camera) : base(camera) => Listeners
        .On<CameraEvents.OnCameraSetAt>(e => camera.SetAt(e.WorldPosition, e.WorldRotation))
        .On<CameraEvents.OnFOVIn>(e => camera.FOVIn(e.FOV, e.IsTemporary, e.Duration))
        .On<CameraEvents.OnFOVOut>(_ => camera.FOVOut());
}

public sealed class TaskObserveCameraState : BaseCameraState
{
    public TaskObserveCameraState(CameraController camera) : base(camera) => Listeners
        .On<TaskEvents.Observe.OnCameraTargetFocus>(e => camera.ObserveObject(e.Target, isReversed: true));
}

public sealed class TutorialObserveCameraState : BaseCameraState
{
    public TutorialObserveCameraState(CameraController camera, CameraSMController statesController) : base(camera) => Listeners
        .On<CameraEvents.OnCameraTutorialFocus>(e => camera.ObserveObject(e.Target, e.IsReversed))
        .On<CameraEvents.OnCameraGroupTutorialFocus>(e => camera.ObserveObjectsGroup(e.Targets, e.IsReversed))
        .On<CameraEvents.OnTutorialObserveComplete>(_ => statesController.SetState(CameraType.Following));
}
