/*
 * Follows one turret from payment to claim by reacting to events, not by counting stages: the
 * events set the hint for their moment and raise further ones for hands, arrows and camera. The
 * start of building locks the player and asks for a camera view of the site; the claim releases
 * him again. The step itself ends on OnTurretClaimed, which makes TutorialHandler call Complete.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>Leads through the first turret: paying, choosing, waiting in front of it, and claiming it.</summary>
public sealed class FirstTurretBuildingTutorial : BaseTutorial
{
    [Authored] private readonly TurretBuildData _turretData = null!;

    /// <summary>The hint on paying shows while the arrows lead to this target.</summary>
    [Authored] private readonly TaskID? _site;
    [Authored] private readonly LocalizationTextSetter? _payHint;
    [Authored] private readonly LocalizationTextSetter? _choiceHint;

    /// <summary>The player can only wait while it shows.</summary>
    [Authored] private readonly LocalizationTextSetter? _buildingHint;
    [Authored] private readonly LocalizationTextSetter? _claimHint;

    /// <summary>A scene has switched the arrows off.</summary>
    private bool _isWayHidden;

    /// <summary>
    /// A site without saved data counts as unpaid. Leftovers of 0 and 3 also give false, 0 and 0
    /// give true.
    /// </summary>
    private bool IsPaid => TurretSaveHandler.TryGetData(_turretData.ID, out var site) && site.LeftedResources.TrueForAll(left => left.Count <= 0);

    public override void Start()
    {
        // The same asset may be started again, so the flag of an earlier run is cleared before
        // base.Start adds the listeners.
        _isWayHidden = false;
        base.Start();
    }

    /// <summary>
    /// The step also hears the OnStopLoop that it raises itself on OnUpgrade. That hides the pay
    /// hint while something is left to pay, and leaves later hints alone once IsPaid is true.
    /// </summary>
    protected override void Listen(Listeners listeners) => listeners
        .On<TaskEvents.WayPoint.OnStopAndDeactivateLoop>(_ => _isWayHidden = true)
        .On<TaskEvents.WayPoint.OnLoopActivated>(_ => _isWayHidden = false)
        .On<TaskEvents.WayPoint.OnLoopTargetRequest>(e => e.TaskID == _site && !IsPaid && !_isWayHidden, _ => ShowHint(_payHint))
        .On<TaskEvents.WayPoint.OnStopLoop>(_ => !IsPaid, _ => HideHint())
        .On<InteractionEvents.OnUpgrade>(_ => EventHolder<TaskEvents.WayPoint.OnStopLoop>.CallEvent(new()))
        .On<TutorialEvents.OnTurretPanelActivated>(_ => OnChoice())
        .On<TutorialEvents.OnTurretSelected>(_ => EventHolder<TutorialEvents.OnTurretGetHandTutorial>.CallEvent(new()))
        .On<TutorialEvents.OnTurretBuildingStart>(_ => OnBuildingStart())
        .On<TutorialEvents.OnTurretBuildingClaimAwait>(_ => OnClaimAwait())
        .On<TurretEvents.OnBuildingClaimed>(_ => OnClaimed())
        .On<TaskEvents.Task.OnTurretClaimed>(_ => CallAchievedEvent());

    private static void LookAt(UpgradePointController site)
    {
        EventHolder<CameraEvents.OnTutorialObserve>.CallEvent(new());
        // The base class hears this too: with IsReversed false it takes the camera as not away, so
        // that ReleasePlayer can give the steering back after the claim.
        EventHolder<CameraEvents.OnCameraTutorialFocus>.CallEvent(new(site.CameraObservePoint, IsReversed: false));
    }

    private void OnChoice()
    {
        EventHolder<TutorialEvents.OnTurretClickHandTutorial>.CallEvent(new());
        ShowHint(_choiceHint);
    }

    private void OnBuildingStart()
    {
        ShowHint(_buildingHint);
        EventHolder<TutorialEvents.OnTurretBuildingAwait>.CallEvent(new());
        LockPlayer();
        EventHolder<TurretEvents.OnTurretBuildGet>.CallEvent(new(_turretData.ID, LookAt));
    }

    private void OnClaimAwait()
    {
        EventHolder<TutorialEvents.OnTurretClaimHandTutorial>.CallEvent(new());
        ShowHint(_claimHint);
    }

    private void OnClaimed()
    {
        HideHint();
        ReleasePlayer();
        EventHolder<TutorialEvents.OnTurretBuildingComplete>.CallEvent(new());
        EventHolder<CameraEvents.OnTutorialObserveComplete>.CallEvent(new());
    }
}
