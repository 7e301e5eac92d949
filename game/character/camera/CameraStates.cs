/*
 * Defines the camera states among which CameraSMController switches. Entering one makes its camera
 * live and then adds its listeners, and leaving it undoes both, so a request that comes while
 * another state is current is dropped, not kept for later. The handlers only pass requests on to
 * the CameraController, whose views do the moving.
 */
using Game.Events;

namespace Game.Core;

public sealed class CameraStateBundles(BaseCameraState state, CameraType type) : StatesBundle<BaseCameraState, CameraType>(state, type);

/// <summary>Makes a camera live as long as it is current.</summary>
public abstract class BaseCameraState(CameraController? camera) : BaseState
{
    /// <summary>
    /// Without a camera, as in NoneCameraState, this and Exit do nothing.
    /// </summary>
    public override void Enter() => camera?.SetAsActivate();

    public override void Exit() => camera?.SetAsDeactivate();
}

/// <summary>Leaves the view where it is.</summary>
public sealed class NoneCameraState() : BaseCameraState(null);

/// <summary>
/// Hears no events; raising and lowering its camera is all it does.
/// </summary>
public sealed class AttackCameraState(CameraController camera) : BaseCameraState(camera);

public sealed class FollowingCameraState(CameraController camera) : BaseCameraState(camera)
{
    /// <summary>
    /// The base keeps its parameter to itself, so the handlers need a reference of their own.
    /// </summary>
    private readonly CameraController _camera = camera;

    public override void Enter()
    {
        base.Enter();
        // Named methods and not lambdas, because Exit must hand over an equal delegate to have it
        // removed.
        EventHolder<CameraEvents.OnCameraSetAt>.AddListener(OnCameraSetAt);
        EventHolder<CameraEvents.OnFOVIn>.AddListener(OnFOVIn);
        EventHolder<CameraEvents.OnFOVOut>.AddListener(OnFOVOut);
    }

    /// <summary>
    /// Each listener added in Enter has to be removed here, or this state would go on steering its
    /// camera while another one is shown.
    /// </summary>
    public override void Exit()
    {
        base.Exit();
        EventHolder<CameraEvents.OnCameraSetAt>.RemoveListener(OnCameraSetAt);
        EventHolder<CameraEvents.OnFOVIn>.RemoveListener(OnFOVIn);
        EventHolder<CameraEvents.OnFOVOut>.RemoveListener(OnFOVOut);
    }

    private void OnCameraSetAt(CameraEvents.OnCameraSetAt e) => _camera.SetAt(e.WorldPosition, e.WorldRotation);

    private void OnFOVIn(CameraEvents.OnFOVIn e) => _camera.FOVIn(e.FOV, e.IsTemporary, e.Duration);

    private void OnFOVOut(CameraEvents.OnFOVOut e) => _camera.FOVOut();
}

/// <summary>The player pays at a build site. Time may stand still meanwhile, but the view goes on.</summary>
public sealed class UpgradeCameraState(CameraController camera, CameraBrain cameraBrain) : BaseCameraState(camera)
{
    public override void Enter()
    {
        base.Enter();
        // Physics steps cease when time stands still, and a blend counted in them would hang
        // halfway; frames go on.
        cameraBrain.BlendClock = BlendClock.Frame;
    }

    public override void Exit()
    {
        base.Exit();
        // Sets a fixed clock and not the one found on entry, so the other states are taken to
        // blend by physics steps.
        cameraBrain.BlendClock = BlendClock.PhysicsStep;
    }
}

public sealed class TaskObserveCameraState(CameraController camera) : BaseCameraState(camera)
{
    private readonly CameraController _camera = camera;

    /// <summary>
    /// OnTaskObserveStart has to bring this state in before the target is announced, or the
    /// announcement goes unheard here.
    /// </summary>
    public override void Enter()
    {
        base.Enter();
        EventHolder<TaskEvents.Observe.OnCameraTargetFocus>.AddListener(OnCameraTargetFocus);
    }

    public override void Exit()
    {
        base.Exit();
        EventHolder<TaskEvents.Observe.OnCameraTargetFocus>.RemoveListener(OnCameraTargetFocus);
    }

    /// <summary>
    /// Always a return flight: when MotionCameraView is back it raises OnTaskObserveComplete, on
    /// which CameraSMController unlocks the camera and goes to Following.
    /// </summary>
    private void OnCameraTargetFocus(TaskEvents.Observe.OnCameraTargetFocus e) => _camera.ObserveObject(e.Target, isReversed: true);
}

public sealed class TutorialObserveCameraState(CameraController camera, CameraSMController statesController) : BaseCameraState(camera)
{
    private readonly CameraController _camera = camera;

    public override void Enter()
    {
        base.Enter();
        EventHolder<CameraEvents.OnCameraTutorialFocus>.AddListener(OnCameraTutorialFocus);
        EventHolder<CameraEvents.OnCameraGroupTutorialFocus>.AddListener(OnCameraGroupTutorialFocus);
        EventHolder<CameraEvents.OnTutorialObserveComplete>.AddListener(OnTutorialObserveComplete);
    }

    public override void Exit()
    {
        base.Exit();
        EventHolder<CameraEvents.OnCameraTutorialFocus>.RemoveListener(OnCameraTutorialFocus);
        EventHolder<CameraEvents.OnCameraGroupTutorialFocus>.RemoveListener(OnCameraGroupTutorialFocus);
        EventHolder<CameraEvents.OnTutorialObserveComplete>.RemoveListener(OnTutorialObserveComplete);
    }

    /// <summary>
    /// Here the sender decides about the way back. Without one, the camera stays at its last target
    /// until the state changes.
    /// </summary>
    private void OnCameraTutorialFocus(CameraEvents.OnCameraTutorialFocus e) => _camera.ObserveObject(e.Target, e.IsReversed);

    private void OnCameraGroupTutorialFocus(CameraEvents.OnCameraGroupTutorialFocus e) => _camera.ObserveObjectsGroup(e.Targets, e.IsReversed);

    /// <summary>
    /// Goes through the controller, so that this state is left in the regular way. The locks keep
    /// their values.
    /// </summary>
    private void OnTutorialObserveComplete(CameraEvents.OnTutorialObserveComplete e) => statesController.SetState(CameraType.Following);
}
