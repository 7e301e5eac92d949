/*
 * Shows and hides the skip buttons as the model orders, and refreshes the advert button with the
 * seconds left. A press only raises OnTimerSkip for the site; the buttons go when the model says
 * so.
 */
using Game.Events;

namespace Game.UI;

/// <summary>Offers to skip the timer for nothing, an advert or gems. The very first build, which teaches waiting, has no skips.</summary>
public sealed class SkipBuildingProgressView : BuildingProgressView
{
    [Authored, FillsItself] private readonly AdvertisementButton _skipButton = null!;
    [Authored, FillsItself] private readonly GemButton _gemButton = null!;

    public override void OnInitializing() => Hide();

    public override void OnSubscribeEvents()
    {
        Model.OnActivateSkip += Offer;
        Model.OnDeactivateSkip += Hide;
        Model.OnTimerSet += OnTimerSet;
        Model.OnTimerUpdate += ChooseLook;
        _skipButton.OnPress += Skip;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnActivateSkip -= Offer;
        Model.OnDeactivateSkip -= Hide;
        Model.OnTimerSet -= OnTimerSet;
        Model.OnTimerUpdate -= ChooseLook;
        _skipButton.OnPress -= Skip;
    }

    private void Offer()
    {
        // Without a saved record the buttons stay as they are.
        if (!TurretSaveHandler.TryGetData(Model.Data.ID, out var record))
            return;

        // Both must match: a later kind of progress on the first site does offer skips.
        if (record is { ID: TurretBuildData.FirstSiteID, ProgressType: TurretProgressType.Build })
        {
            Hide();
            return;
        }

        _skipButton.Activate();
        ChooseLook(Model.Timer?.TimeLeft ?? 0);
        _gemButton.ActivateAndInitialize(Model.Timer);
    }

    private void Hide()
    {
        _skipButton.Deactivate();
        _gemButton.Deactivate();
    }

    /// <summary>
    /// Serves a timer that arrives after the offer was made. The gem button is filled in only if
    /// the skip button is already on and it is not active itself.
    /// </summary>
    private void OnTimerSet()
    {
        if (!_gemButton.IsActive && _skipButton.Object.IsSwitchedOn)
            _gemButton.ActivateAndInitialize(Model.Timer);
    }

    private void ChooseLook(int secondsLeft) => _skipButton.Initialize(secondsLeft, isFreeProhibited: false);

    private void Skip() => EventHolder<TurretEvents.OnTimerSkip>.CallEvent(new(Model.Data.ID));
}
