using Game.Events;

namespace Game.UI;

/// <summary>Shows a station's work: the bar and the time left, the skip buttons, and at last the claim.</summary>
public abstract class BaseWorkshopProgressionController<TKind>
    : BaseToolPanelController<WorkshopUpgradeProgressionModel, ToolProgressionView, TKind>
{
    private TimeSpan? _shownTime;

    public void ActivateSkipButton() => model.CallActivateSkipEvent();

    public void DeactivateSkipButton() => model.CallDeactivateSkipEvent();

    /// <summary>Offers the claim in place of the bar.</summary>
    public void ActivateClaimButton()
    {
        model.CallActivateClaimEvent();
        DeactivateSkipButton();
    }

    /// <summary>Shrinks to the look of finished work that the character is away from.</summary>
    public void BlendComplete()
    {
        model.CallBlendCompleteEvent();
        DeactivateSkipButton();
    }

    /// <summary>Takes the look of running work at once.</summary>
    public void ProgressRestore()
    {
        model.CallProgressRestoreEvent();
        DeactivateSkipButton();
    }

    /// <summary>Takes the look of finished work at once.</summary>
    public void ClaimRestore()
    {
        model.CallClaimRestoreEvent();
        DeactivateSkipButton();
    }

    /// <summary>Widens again, and offers the claim at the end.</summary>
    public void BlendProgress() => model.CallBlendProgressEvent();

    protected override Listeners Hear(Listeners listeners) => listeners
        .On<StationEvents<TKind>.OnTimerInit>(OnTimerInit)
        .On<StationEvents<TKind>.OnTimerRestoredInit>(OnTimerRestoredInit)
        .On<StationEvents<TKind>.OnTimerUpgrade>(e => ShowTime(e.Time))
        .On<StationEvents<TKind>.OnSkipActivate>(_ => ActivateSkipButton())
        .On<StationEvents<TKind>.OnSkipDeactivate>(_ => DeactivateSkipButton());

    private void OnTimerInit(StationEvents<TKind>.OnTimerInit e)
    {
        model.SetTimer(e.Timer);
        model.CallInitEvent();
        model.CallBarProgressionTimerEvent(e.Duration);
        ShowTime(TimeSpan.FromSeconds(e.Timer.TimeLeft));
    }

    private void OnTimerRestoredInit(StationEvents<TKind>.OnTimerRestoredInit e)
    {
        model.SetTimer(e.Timer);
        model.CallProgressionTimerRestoreEvent(e.Duration, e.LeftDuration);
    }

    private void ShowTime(TimeSpan left)
    {
        if (left == _shownTime)
            return;

        _shownTime = left;
        model.CallUpdateTimerEvent(Converter.TimeToTextFormat(left));
    }
}
