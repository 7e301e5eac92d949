using Game.Events;

namespace Game.Core;

/// <summary>Chooses the camera. A fight holds on to its wide view, and whoever shows something to its own.</summary>
public sealed class CameraSMController : BaseController<BaseCameraState, CameraStateBundles, CameraType>
{
    [Inject] private readonly CameraContainer _cameraContainer = null!;

    private bool _isAttackCameraLocked;
    private bool _isCameraLocked;

    public bool IsCameraFree => currentState == CameraType.Following;

    public override void Init()
    {
        base.Init();
        stateMachine = new StateMachine();
        (_isAttackCameraLocked, _isCameraLocked) = (false, false);

        bundles =
        [
            new(new BaseCameraState(null), CameraType.None),
            new(new BaseCameraState(_cameraContainer.FollowingCamera), CameraType.Following),
            new(new BaseCameraState(_cameraContainer.AttackCamera), CameraType.Attack),
            new(new TutorialObserveCameraState(_cameraContainer.TutorialObserveCamera), CameraType.TutorialObserve),
        ];

        SetState(CameraType.None);
    }

    protected override void OnEnableEnter()
    {
        EventHolder<LevelEvents.OnLevelStart>.AddListener(OnLevelStart);
        EventHolder<CameraEvents.OnFollowingCamera>.AddListener(OnFollowingCamera);
        EventHolder<CameraEvents.OnAttackCamera>.AddListener(OnAttackCamera);
        EventHolder<CameraEvents.OnAttackCameraLock>.AddListener(OnAttackCameraLock);
        EventHolder<CameraEvents.OnAttackCameraUnlock>.AddListener(OnAttackCameraUnlock);
        EventHolder<TaskEvents.Observe.OnTaskObserveComplete>.AddListener(OnTaskObserveComplete);
        EventHolder<CameraEvents.OnTutorialObserve>.AddListener(OnTutorialObserve);
        EventHolder<CameraEvents.OnLockObserve>.AddListener(OnLockObserve);
        EventHolder<CameraEvents.OnUnlockObserve>.AddListener(OnUnlockObserve);
    }

    protected override void OnDisableEnter()
    {
        EventHolder<LevelEvents.OnLevelStart>.RemoveListener(OnLevelStart);
        EventHolder<CameraEvents.OnFollowingCamera>.RemoveListener(OnFollowingCamera);
        EventHolder<CameraEvents.OnAttackCamera>.RemoveListener(OnAttackCamera);
        EventHolder<CameraEvents.OnAttackCameraLock>.RemoveListener(OnAttackCameraLock);
        EventHolder<CameraEvents.OnAttackCameraUnlock>.RemoveListener(OnAttackCameraUnlock);
        EventHolder<TaskEvents.Observe.OnTaskObserveComplete>.RemoveListener(OnTaskObserveComplete);
        EventHolder<CameraEvents.OnTutorialObserve>.RemoveListener(OnTutorialObserve);
        EventHolder<CameraEvents.OnLockObserve>.RemoveListener(OnLockObserve);
        EventHolder<CameraEvents.OnUnlockObserve>.RemoveListener(OnUnlockObserve);
    }

    private void OnLevelStart(LevelEvents.OnLevelStart e) => SetState(CameraType.Following);

    private void OnFollowingCamera(CameraEvents.OnFollowingCamera e)
    {
        if (!_isAttackCameraLocked && !_isCameraLocked)
            SetState(CameraType.Following);
    }

    private void OnAttackCamera(CameraEvents.OnAttackCamera e)
    {
        if (!_isCameraLocked)
            SetState(CameraType.Attack);
    }

    private void OnAttackCameraLock(CameraEvents.OnAttackCameraLock e) => _isAttackCameraLocked = true;

    private void OnAttackCameraUnlock(CameraEvents.OnAttackCameraUnlock e) => _isAttackCameraLocked = false;

    private void OnTaskObserveComplete(TaskEvents.Observe.OnTaskObserveComplete e)
    {
        _isCameraLocked = false;
        SetState(CameraType.Following);
    }

    private void OnTutorialObserve(CameraEvents.OnTutorialObserve e) => SetState(CameraType.TutorialObserve);

    private void OnLockObserve(CameraEvents.OnLockObserve e)
    {
        _isCameraLocked = true;
        SetState(CameraType.TutorialObserve);
    }

    private void OnUnlockObserve(CameraEvents.OnUnlockObserve e)
    {
        _isCameraLocked = false;
        SetState(CameraType.Attack);
    }
}
