using Game.Events;

namespace Game.UI;

/// <summary>
/// Offers a timed damage boost after a pause: free the first time, later for an advert. The seconds left are saved as they
/// pass, so a boost survives a restart. Once the lasting boost is bought, nothing is offered any more.
/// </summary>
public abstract class BoostOfferInGameView : InGameView
{
    [Authored] private readonly Multiplier _offer = null!;
    [Authored] private readonly MultiplierProgress _progress = null!;

    [Inject] private readonly ICharacterLevelSystem _characterLevelSystem = null!;

    private Listeners? _listeners;
    private Timer? _pause;
    private Timer? _boost;

    protected bool IsBoostRunning => _progress.IsActivate;

    protected IPerkBonusProvider Perks => _characterLevelSystem.PerkBonusProvider;

    protected abstract bool IsOwnedForGood { get; }

    protected abstract bool IsFirstUse { get; }

    /// <summary>Of the running boost, in the saved game. Writing them ends the first use.</summary>
    protected abstract int SecondsLeft { get; set; }

    protected abstract int PauseSeconds { get; }

    /// <summary>With the perks' bonus.</summary>
    protected abstract int BoostSeconds { get; }

    protected abstract int Factor { get; }

    protected abstract string Placement { get; }

    /// <summary>Of the saved level; nothing if that level has no asset.</summary>
    protected abstract Sprite? Icon { get; }

    public override void OnInitializing()
    {
        StopAll();

        // The character forgets his boosts with each scene, so the lasting one is announced anew.
        if (IsOwnedForGood)
        {
            RaiseStart();
            return;
        }

        _offer.OnClick += OnOfferPress;
        _listeners = CreateListeners();
        _listeners.Add();

        if (SecondsLeft > 0)
            RunBoost(SecondsLeft);
        else
            OnFirstShow();
    }

    /// <summary>What the view hears until the lasting boost is owned, also behind another screen: there a wave may end, and there is the shop.</summary>
    protected abstract Listeners CreateListeners();

    protected abstract void RaiseStart();

    /// <summary>The countdown has run out, and the badge is gone.</summary>
    protected abstract void OnBoostOver();

    /// <summary>The HUD appears for the first time in this scene, and no boost is saved.</summary>
    protected virtual void OnFirstShow() { }

    protected override void OnDestroy()
    {
        _listeners?.Remove();
        _pause?.KillTimer();
        _boost?.KillTimer();
    }

    protected void BeginPause()
    {
        Withdraw();
        _pause = new Timer(World, TimeSpan.FromSeconds(PauseSeconds));
        _pause.OnComplete += ShowOffer;
        _pause.PlayTimer();
    }

    protected void ShowOffer()
    {
        Withdraw();
        Show(_offer);

        if (IsFirstUse)
            _offer.SetAsFree();
        else
            _offer.SetAsAdv();
    }

    /// <summary>Takes the offer back, or ends the pause before it. A running boost goes on.</summary>
    protected void Withdraw()
    {
        _pause?.KillTimer();
        _pause = null;
        _offer.Deactivate();
    }

    /// <summary>Also stops a running boost, without its end event.</summary>
    protected void StopAll()
    {
        Withdraw();
        _boost?.KillTimer();
        _boost = null;
        _progress.Deactivate();
    }

    protected void OnBoughtForGood()
    {
        StopAll();
        _listeners?.Remove();
    }

    protected void RefreshIcons()
    {
        if (Icon is not { } icon)
            return;

        _offer.SetIcon(icon);
        _progress.SetIcon(icon);
    }

    private void Show(BaseToolMultiplier badge)
    {
        badge.Activate();
        badge.SetMultiplyCounter(Factor);
        RefreshIcons();
    }

    private void OnOfferPress()
    {
        if (IsFirstUse)
            StartBoost(isEarned: true);
        else
            HobrineHandler.ShowReward(Placement, StartBoost);
    }

    private void StartBoost(bool isEarned)
    {
        if (isEarned)
            RunBoost(SecondsLeft = BoostSeconds);
    }

    private void RunBoost(int secondsLeft)
    {
        StopAll();
        Show(_progress);
        _progress.InitTimer(BoostSeconds, secondsLeft);

        _boost = new Timer(World, TimeSpan.FromSeconds(BoostSeconds));
        _boost.OnSecondsUpdate += left => SecondsLeft = left;
        _boost.OnComplete += _progress.Deactivate;
        _boost.OnComplete += OnBoostOver;
        _boost.PlayTimer(secondsLeft);
        RaiseStart();
    }
}
