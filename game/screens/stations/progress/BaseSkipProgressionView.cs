using Game.Events;

namespace Game.UI;

/// <summary>Offers the advert button and the gem button below its object while the character stands at the working station.</summary>
public abstract class BaseSkipProgressionView<TKind> : ToolProgressionView
{
    [Authored, FillsItself] private readonly AdvertisementButton _skipButton = null!;
    [Authored, FillsItself] private readonly GemButton _gemButton = null!;

    /// <summary>Seconds after the panel at which the buttons pop up, so that a double press on the offer doesn't start an advert.</summary>
    [Authored] private readonly float _delay = 0.35f;

    private BounceScaler _scaler = null!;

    protected virtual bool IsSkippable => true;

    protected virtual bool IsFreeProhibited => false;

    public override void OnInitializing()
    {
        _scaler = new BounceScaler((UiRect)Transform);
        Hide();
    }

    public override void OnSubscribeEvents()
    {
        Model.OnAppear += OnAppear;
        Model.OnActivateSkip += OnActivateSkip;
        Model.OnDeactivateSkip += Hide;
        Model.OnTimerSet += OnTimerSet;
        Model.OnTimerUpdate += OnTimerUpdate;
        _skipButton.OnPress += OnClick;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnAppear -= OnAppear;
        Model.OnActivateSkip -= OnActivateSkip;
        Model.OnDeactivateSkip -= Hide;
        Model.OnTimerSet -= OnTimerSet;
        Model.OnTimerUpdate -= OnTimerUpdate;
        _skipButton.OnPress -= OnClick;
    }

    private static void OnClick() => EventHolder<StationEvents<TKind>.OnTimerSkip>.CallEvent(new());

    private void OnAppear() => _scaler.Bounce(_delay);

    private void OnActivateSkip()
    {
        if (IsSkippable)
        {
            _skipButton.Activate();
            OnTimerSet();
        }
        else
        {
            Hide();
        }
    }

    private void OnTimerSet()
    {
        if (!_skipButton.Object.IsSwitchedOn || Model.Timer is not { } timer)
            return;

        OnTimerUpdate(timer.TimeLeft);

        if (!_gemButton.IsActive)
            _gemButton.ActivateAndInitialize(timer);
    }

    private void OnTimerUpdate(int timeLeft) => _skipButton.Initialize(timeLeft, IsFreeProhibited);

    private void Hide()
    {
        _skipButton.Deactivate();
        _gemButton.Deactivate();
    }
}

/// <summary>Offers no skip for the tool's first upgrade, which belongs to the tutorial.</summary>
public sealed class SkipToolProgressionView : BaseSkipProgressionView<ToolUpgrades>
{
    protected override bool IsSkippable => Model.UpgradeData?.Level > 2;
}

public sealed class SkipWeaponProgressionView : BaseSkipProgressionView<WeaponUpgrades>;

public sealed class SkipCraftProgressionView : BaseSkipProgressionView<CraftData>
{
    protected override bool IsFreeProhibited => true;
}
