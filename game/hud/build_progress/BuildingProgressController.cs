/*
 * Translates the game's turret events into model events for the views of one panel. Initialize
 * binds the panel to a site, and from then on the listeners pass only events with that site's ID.
 * The views never call the controller: a claim comes back through the model's OnClaimed and leaves
 * as OnComplete.
 */
using Game.Events;

namespace Game.UI;

/// <summary>The panel over one build site while its timer runs: time left, skip buttons, and at the end the claim button.</summary>
public sealed class BuildingProgressController : BaseController<BuildingProgressModel, BuildingProgressView>, IResolvable
{
    [Authored, FillsItself] private readonly List<BaseButton> _buttons = [];

    private Listeners _listeners = null!;
    /// <summary>
    /// Null until a time has been shown, so the first one always gets through ShowTime.
    /// </summary>
    private TimeSpan? _shownTime;

    /// <summary>The player has claimed. Each subscription hears it once.</summary>
    public event Action<BuildingProgressController>? OnComplete;

    /// <summary>What needs services of the scene although the panel is made at run time.</summary>
    public IReadOnlyList<Component> Resolvables => [.. _buttons, .. _views];

    /// <summary>Where the tutorial's hand points at the claim button.</summary>
    [Authored]
    public UiRect ClaimHandPoint { get; private set; } = null!;

    /// <summary>
    /// Null before the first Initialize; the filters below then match no site.
    /// </summary>
    private int? ID => model.Data?.ID;

    /// <summary>
    /// The timer is null for a claim loaded from a saved game, and the time label is then left
    /// alone. CallInitEvent stores the site's data, so events for this site are missed until it has
    /// run. It also resets the bar and hides the claim button, and so must come before any event
    /// that completes the build.
    /// </summary>
    public void Initialize(TurretBuildData buildData, Timer? timer, Sprite icon)
    {
        Activate();

        if (timer is not null)
        {
            model.SetTimer(timer);
            ShowTime(TimeSpan.FromSeconds(timer.TimeLeft));
        }

        model.CallInitEvent(buildData);
        model.CallIconSetEvent(icon);
        EventHolder<TutorialEvents.OnTurretBuildingStart>.CallEvent(new());
    }

    /// <summary>
    /// The events are shared by all sites, hence the ID check on each. A skip reuses the restore
    /// event, because the bar again needs both the whole and the remaining time: 60 and 45 mean a
    /// quarter is done.
    /// </summary>
    protected override void OnControllerAwake() => _listeners = new Listeners()
        .On<TurretEvents.OnBuildingTimerUpdate>(e => e.ID == ID, e => ShowTime(e.CurrentTime))
        .On<TurretEvents.OnBuildingProgressPosition>(e => e.ID == ID, e => model.CallPositionSetEvent(e.WorldPosition))
        .On<TurretEvents.OnBuildingProgressionTimer>(e => e.ID == ID, OnTimerStart)
        .On<TurretEvents.OnTimerRestoredInit>(e => e.ID == ID, OnTimerRestored)
        .On<TurretEvents.OnBuildingTimeComplete>(e => e.ID == ID, _ => OnTimeComplete())
        .On<TurretEvents.OnTimerSkipUpdate>(e => e.ID == ID, e => model.CallBarProgressionRestoreInitEvent(e.Duration, e.LeftDuration))
        .On<TurretEvents.OnTimerActivateSkip>(e => e.ID == ID, _ => model.CallActivateSkipEvent())
        .On<TurretEvents.OnTimerDeactivateSkip>(e => e.ID == ID, _ => model.CallDeactivateSkipEvent());

    protected override void OnControllerEnable()
    {
        base.OnControllerEnable();
        _listeners.Add();
        model.OnClaimed += OnClaimed;
    }

    protected override void OnControllerDisable()
    {
        base.OnControllerDisable();
        _listeners.Remove();
        model.OnClaimed -= OnClaimed;
    }

    private void ShowTime(TimeSpan left)
    {
        // Updates that repeat the same time stop here, which spares formatting the text and
        // setting the label.
        if (left == _shownTime)
            return;

        _shownTime = left;
        model.CallUpdateTimerEvent(Converter.TimeToTextFormat(left));
    }

    private void OnTimerStart(TurretEvents.OnBuildingProgressionTimer e)
    {
        model.CallBarProgressionTimerEvent(e.Duration);
        model.CallActivateSkipEvent();
    }

    private void OnTimerRestored(TurretEvents.OnTimerRestoredInit e)
    {
        // Replaces the model's timer first, so that the skip view follows the restored one. The
        // skip buttons are not switched on here, but by OnTimerActivateSkip.
        model.SetTimer(e.Timer);
        model.CallBarProgressionRestoreInitEvent(e.Duration, e.LeftDuration);
    }

    private void OnTimeComplete()
    {
        model.CallCompleteEvent();
        model.CallDeactivateSkipEvent();
    }

    private void OnClaimed()
    {
        var subscribers = OnComplete;
        // Emptied before the call, so a subscriber may subscribe again from inside its handler
        // without losing that subscription.
        OnComplete = null;
        subscribers?.Invoke(this);
    }
}

public abstract class BuildingProgressView : Initiable<BuildingProgressModel>;
