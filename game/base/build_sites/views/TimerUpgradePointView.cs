/*
 * Owns the one countdown of a site, for a build or an upgrade. Start begins a new countdown and
 * Restore resumes a saved one; both go through Play, which wires the timer's callbacks. While it
 * runs, the remaining seconds are saved and announced, and at the end the record moves to the
 * matching claim phase. The model reaches the timer through its request events, and skips arrive
 * the same way.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>Runs the timer of a build or an upgrade, saves each second of it, and moves the record on when it ends.</summary>
public sealed class TimerUpgradePointView : UpgradePointView
{
    private IPerkBonusProvider _perkBonusProvider = null!;
    private Timer? _timer;

    /// <summary>Raised in every frame, but made only once a second.</summary>
    private TurretEvents.OnBuildingTimerUpdate? _update;

    private int ID => Model.Data.ID;

    private TimeSpan BuildDuration => _perkBonusProvider.ModifyTurretBuildingSpeedByPerks(Model.Data.Duration);

    /// <summary>
    /// Needs a next upgrade to exist; it is read only when an upgrade starts or is restored.
    /// </summary>
    private TimeSpan UpgradeDuration => _perkBonusProvider.ModifyTurretUpgradingSpeedByPerks(Model.NextUpgrade!.Duration);

    [Inject]
    public void Construct(ICharacterLevelSystem characterLevelSystem) => _perkBonusProvider = characterLevelSystem.PerkBonusProvider;

    public override void OnSubscribeEvents()
    {
        Model.OnTurretBuilded += StartBuild;
        Model.OnUpgrade += StartUpgrade;
        Model.OnBuildRestore += RestoreBuild;
        Model.OnUpgradeRestore += RestoreUpgrade;
        Model.OnTimerSkip += Skip;
        Model.OnLeftedTimeRequest += GetTimeLeft;
        Model.OnTimerRequest += GetTimer;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnTurretBuilded -= StartBuild;
        Model.OnUpgrade -= StartUpgrade;
        Model.OnBuildRestore -= RestoreBuild;
        Model.OnUpgradeRestore -= RestoreUpgrade;
        Model.OnTimerSkip -= Skip;
        Model.OnLeftedTimeRequest -= GetTimeLeft;
        Model.OnTimerRequest -= GetTimer;
    }

    protected override void OnDestroy() => _timer?.KillTimer();

    private void StartBuild() => Start(BuildDuration, TurretProgressType.Claim);

    private void StartUpgrade() => Start(UpgradeDuration, TurretProgressType.UpgradeClaim);

    private void RestoreBuild() => Restore(BuildDuration, TurretProgressType.Claim);

    private void RestoreUpgrade() => Restore(UpgradeDuration, TurretProgressType.UpgradeClaim);

    private void Start(TimeSpan duration, TurretProgressType nextPhase)
    {
        // Fractions are cut off for the record and the countdown: 90.5 seconds are played and
        // saved as 90, while the event carries 90.5.
        var seconds = (int)duration.TotalSeconds;
        Play(duration, seconds, nextPhase);
        // Written directly, because SaveTimeLeft only lowers the saved value and could not raise
        // it to a new full length.
        TurretSaveHandler.SetTurretTargetDuration(ID, seconds);
        EventHolder<TurretEvents.OnBuildingProgressionTimer>.CallEvent(new(ID, (float)duration.TotalSeconds));
    }

    private void Restore(TimeSpan duration, TurretProgressType nextPhase)
    {
        var record = Model.Record!;
        // The remainder comes from the saved seconds and the time of the last save, while the
        // duration still gives the panel the full length.
        var secondsLeft = CountdownClock.SecondsLeft(record.LeftDuration, record.SavedLastTime);
        var timer = Play(duration, secondsLeft, nextPhase);
        EventHolder<TurretEvents.OnTimerRestoredInit>.CallEvent(new(ID, (float)duration.TotalSeconds, secondsLeft, timer));
    }

    private Timer Play(TimeSpan duration, int secondsLeft, TurretProgressType nextPhase)
    {
        // The former timer is ended first, or two timers would write to the same record.
        _timer?.KillTimer();
        _timer = new Timer(World, duration) { FollowsWallClock = true };
        _timer.OnUpdate += OnUpdate;
        _timer.OnComplete += () => OnComplete(nextPhase);
        _timer.OnSkip += OnSkip;
        // Played only after the handlers are attached, so that they miss no callback.
        _timer.PlayTimer(secondsLeft);
        EventHolder<TurretEvents.OnTurretInit>.CallEvent(new(Model.Data, _timer, Model.TurretData!.Icon));
        return _timer;
    }

    private void OnUpdate(TimeSpan left)
    {
        // The timer can tick while the site has no record, and then there is nothing to save or
        // announce.
        if (Model.Record is null)
            return;

        SaveTimeLeft();

        // Before the first event the left side is null, which differs from any time, so one is
        // made. After that the same object is raised again until the time changes.
        if (_update?.CurrentTime != left)
            _update = new(ID, left);

        EventHolder<TurretEvents.OnBuildingTimerUpdate>.CallEvent(_update);
    }

    private void OnComplete(TurretProgressType nextPhase)
    {
        // The phase is saved before the event, so its listeners already find the new phase in the
        // record.
        TurretSaveHandler.SetProgressType(ID, nextPhase);
        EventHolder<TurretEvents.OnBuildingTimeComplete>.CallEvent(new(ID));
    }

    /// <summary>
    /// The length of a skip comes from the remote config. Without a timer the request does nothing.
    /// </summary>
    private void Skip() => _timer?.SkipTimer((int)Vantrel.remoteConfig.TimeSkip.TotalSeconds);

    private void OnSkip()
    {
        SaveTimeLeft();
        EventHolder<TurretEvents.OnTimerSkipUpdate>.CallEvent(new(ID, (float)_timer!.TimeTarget.TotalSeconds, _timer.TimeLeft));
    }

    private void SaveTimeLeft()
    {
        // Called each frame, but writes only when the whole seconds have dropped: with 42 saved,
        // 42 left writes nothing and 41 does. Without a record the comparison with null is false,
        // so nothing is written.
        if (_timer!.TimeLeft < Model.Record?.LeftDuration)
            TurretSaveHandler.SetTurretTargetDuration(ID, _timer.TimeLeft);
    }

    /// <summary>
    /// A site whose timer was not yet started reports 0 seconds.
    /// </summary>
    private int GetTimeLeft() => _timer?.TimeLeft ?? 0;

    private Timer? GetTimer() => _timer;
}
