/*
 * Turns camera events into states, where entering a state makes its camera live and leaving it
 * takes that back. Init builds the states and starts in None; the listeners built in OnAwake hear
 * events only between OnEnableEnter and OnDisableEnter. The locks are tested just for following
 * and attack requests and after a camera unlock; the other events set their state whatever is
 * locked.
 */
using Game.Events;

namespace Game.Core;

/// <summary>
/// Chooses the camera. Two locks keep a view when another one is asked for: the attack lock holds the wide view
/// through a whole wave, the camera lock holds whatever is being shown.
/// </summary>
public sealed class CameraSMController : BaseController<BaseCameraState, CameraStateBundles, CameraType>
{
    [Inject] private readonly CameraContainer _cameraContainer = null!;

    /// <summary>
    /// Kept in a field because OnDisableEnter has to remove the same set that OnEnableEnter added.
    /// </summary>
    private Listeners _listeners = null!;
    private bool _isAttackCameraLocked;
    private bool _isCameraLocked;
    /// <summary>
    /// Tells which was heard last, an attack or a following request, even if a lock kept the view
    /// from obeying.
    /// </summary>
    private bool _isFighting;

    /// <summary>Nothing is being shown, and no fight is on.</summary>
    public bool IsCameraFree => currentState == CameraType.Following;

    public override void Init()
    {
        base.Init();
        // A new machine and cleared flags, so that a lock left from an earlier Init can't hold the
        // new view.
        stateMachine = new StateMachine();
        (_isAttackCameraLocked, _isCameraLocked, _isFighting) = (false, false, false);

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

        // No blend from where the last scene ended.
        World.Cameras.Cut();
    }

    protected override void OnAwake() => _listeners = new Listeners()
        .On<LevelEvents.OnLevelStart>(_ => SetState(CameraType.Following))
        .On<CameraEvents.OnFollowingCamera>(OnFollowingCamera)
        .On<CameraEvents.OnAttackCamera>(OnAttackCamera)
        .On<CameraEvents.OnAttackCameraLock>(_ => _isAttackCameraLocked = true)
        .On<CameraEvents.OnAttackCameraUnlock>(_ => _isAttackCameraLocked = false)
        .On<CameraEvents.OnUpgradeCameraSet>(OnUpgradeCameraSet)
        .On<TurretEvents.OnUpgradeProcessComplete>(_ => SetState(CameraType.Following))
        .On<TaskEvents.Observe.OnTaskObserveStart>(_ => LockAt(CameraType.TaskObserve))
        .On<TaskEvents.Observe.OnTaskObserveComplete>(_ => UnlockInto(CameraType.Following))
        .On<CameraEvents.OnTutorialObserve>(_ => SetState(CameraType.TutorialObserve))
        .On<CameraEvents.OnLockObserve>(_ => LockAt(CameraType.TutorialObserve))
        .On<CameraEvents.OnUnlockObserve>(_ => UnlockInto(CameraType.Attack))
        .On<CameraEvents.OnCameraLock>(_ => _isCameraLocked = true)
        .On<CameraEvents.OnCameraUnlock>(OnCameraUnlock);

    protected override void OnEnableEnter() => _listeners.Add();

    protected override void OnDisableEnter() => _listeners.Remove();

    private void OnFollowingCamera(CameraEvents.OnFollowingCamera e)
    {
        // Noted before the locks are tested, so that OnCameraUnlock can catch up with a request
        // refused now.
        _isFighting = false;
        Follow();
    }

    private void OnAttackCamera(CameraEvents.OnAttackCamera e)
    {
        // Noted even under the lock, or unlocking would drop an Attack view whose fight is still
        // on.
        _isFighting = true;

        if (!_isCameraLocked)
            SetState(CameraType.Attack);
    }

    /// <summary>
    /// Example: the view is Attack and locked, and a following request comes. It clears _isFighting
    /// but the view stays; the unlock then goes to Following, unless the attack lock still holds.
    /// </summary>
    private void OnCameraUnlock(CameraEvents.OnCameraUnlock e)
    {
        // Cleared first, because Follow refuses to move while it is set.
        _isCameraLocked = false;

        // The fight may have ended under the lock.
        if (currentState == CameraType.Attack && !_isFighting)
            Follow();
    }

    private void Follow()
    {
        if (!_isAttackCameraLocked && !_isCameraLocked)
            SetState(CameraType.Following);
    }

    private void OnUpgradeCameraSet(CameraEvents.OnUpgradeCameraSet e)
    {
        // Lent before the state is entered, so that entering raises this site's camera and not the
        // last one's.
        _cameraContainer.UpgradeCamera.SetVirtualCamera(e.VirtualCamera);
        SetState(CameraType.Upgrade);
    }

    /// <summary>
    /// The lock outlasts the state: it holds until UnlockInto or OnCameraUnlock clears it.
    /// </summary>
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
