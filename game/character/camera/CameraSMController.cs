using Game.Events;

namespace Game.Core;

/// <summary>
/// Chooses the camera. Two locks keep a view when somebody asks for another one: the attack lock holds the wide view
/// through a whole wave, the camera lock holds whatever is being shown.
/// </summary>
public sealed class CameraSMController : BaseController<BaseCameraState, CameraStateBundles, CameraType>
{
    [Inject] private readonly CameraContainer _cameraContainer = null!;

    private bool _isAttackCameraLocked;
    private bool _isCameraLocked;

    /// <summary>Nothing is being shown, and no fight is on.</summary>
    public bool IsCameraFree => currentState == CameraType.Following;

    public override void Init()
    {
        base.Init();
        stateMachine = new StateMachine();
        (_isAttackCameraLocked, _isCameraLocked) = (false, false);

        bundles =
        [
            new(new NoneCameraState(), CameraType.None),
            new(new FollowingCameraState(_cameraContainer.FollowingCamera), CameraType.Following),
            new(new AttackCameraState(_cameraContainer.AttackCamera), CameraType.Attack),
            new(new UpgradeCameraState(_cameraContainer.UpgradeCamera, _cameraContainer.CameraBrain), CameraType.Upgrade),
            new(new TaskObserveCameraState(_cameraContainer.TaskObserveCamera), CameraType.TaskObserve),
            new(new TutorialObserveCameraState(_cameraContainer.TutorialObserveCamera, this), CameraType.TutorialObserve),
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
        EventHolder<CameraEvents.OnUpgradeCameraSet>.AddListener(OnUpgradeCameraSet);
        EventHolder<TurretEvents.OnUpgradeProcessComplete>.AddListener(OnUpgradeProcessComplete);
        EventHolder<TaskEvents.Observe.OnTaskObserveStart>.AddListener(OnTaskObserveStart);
        EventHolder<TaskEvents.Observe.OnTaskObserveComplete>.AddListener(OnTaskObserveComplete);
        EventHolder<CameraEvents.OnTutorialObserve>.AddListener(OnTutorialObserve);
        EventHolder<CameraEvents.OnLockObserve>.AddListener(OnLockObserve);
        EventHolder<CameraEvents.OnUnlockObserve>.AddListener(OnUnlockObserve);
        EventHolder<CameraEvents.OnCameraLock>.AddListener(OnCameraLock);
        EventHolder<CameraEvents.OnCameraUnlock>.AddListener(OnCameraUnlock);
    }

    protected override void OnDisableEnter()
    {
        EventHolder<LevelEvents.OnLevelStart>.RemoveListener(OnLevelStart);
        EventHolder<CameraEvents.OnFollowingCamera>.RemoveListener(OnFollowingCamera);
        EventHolder<CameraEvents.OnAttackCamera>.RemoveListener(OnAttackCamera);
        EventHolder<CameraEvents.OnAttackCameraLock>.RemoveListener(OnAttackCameraLock);
        EventHolder<CameraEvents.OnAttackCameraUnlock>.RemoveListener(OnAttackCameraUnlock);
        EventHolder<CameraEvents.OnUpgradeCameraSet>.RemoveListener(OnUpgradeCameraSet);
        EventHolder<TurretEvents.OnUpgradeProcessComplete>.RemoveListener(OnUpgradeProcessComplete);
        EventHolder<TaskEvents.Observe.OnTaskObserveStart>.RemoveListener(OnTaskObserveStart);
        EventHolder<TaskEvents.Observe.OnTaskObserveComplete>.RemoveListener(OnTaskObserveComplete);
        EventHolder<CameraEvents.OnTutorialObserve>.RemoveListener(OnTutorialObserve);
        EventHolder<CameraEvents.OnLockObserve>.RemoveListener(OnLockObserve);
        EventHolder<CameraEvents.OnUnlockObserve>.RemoveListener(OnUnlockObserve);
        EventHolder<CameraEvents.OnCameraLock>.RemoveListener(OnCameraLock);
        EventHolder<CameraEvents.OnCameraUnlock>.RemoveListener(OnCameraUnlock);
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

    private void OnUpgradeCameraSet(CameraEvents.OnUpgradeCameraSet e)
    {
        _cameraContainer.UpgradeCamera.SetVirtualCamera(e.VirtualCamera);
        SetState(CameraType.Upgrade);
    }

    private void OnUpgradeProcessComplete(TurretEvents.OnUpgradeProcessComplete e) => SetState(CameraType.Following);

    private void OnTaskObserveStart(TaskEvents.Observe.OnTaskObserveStart e) => LockAt(CameraType.TaskObserve);

    private void OnTaskObserveComplete(TaskEvents.Observe.OnTaskObserveComplete e) => UnlockInto(CameraType.Following);

    private void OnTutorialObserve(CameraEvents.OnTutorialObserve e) => SetState(CameraType.TutorialObserve);

    private void OnLockObserve(CameraEvents.OnLockObserve e) => LockAt(CameraType.TutorialObserve);

    private void OnUnlockObserve(CameraEvents.OnUnlockObserve e) => UnlockInto(CameraType.Attack);

    private void OnCameraLock(CameraEvents.OnCameraLock e) => _isCameraLocked = true;

    private void OnCameraUnlock(CameraEvents.OnCameraUnlock e) => _isCameraLocked = false;

    private void LockAt(CameraType type)
    {
        _isCameraLocked = true;
        SetState(type);
    }

    private void UnlockInto(CameraType type)
    {
        _isCameraLocked = false;
        SetState(type);
    }
}
