using Game.Events;

namespace Game.UI;

/// <summary>
/// Runs the timed interstitial: a quiet period, which stands still while the HUD is hidden, then a short visible countdown,
/// then the advert. It stops for good once adverts are bought off.
/// </summary>
public sealed class AdvNotifyInGameView : InGameView
{
    [Authored, FillsItself] private readonly AdvertisementNotifier _advertisementNotifier = null!;

    private Listeners _listeners = null!;
    private Timer? _delayTimer;
    private Timer? _timer;

    private static RemoteGameConfig Remote => Vantrel.remoteConfig;

    public override void OnInitializing() => _listeners = new Listeners().On<HobrineEvents.OnNoAds>(_ => StopAll());

    public override void OnSubscribeEvents()
    {
        _advertisementNotifier.Deactivate();
        ArmFirst();
        Model.OnToolActivate += ArmFirst;
        Model.OnToolDeactivate += DropQuietPeriod;
        HobrineHandler.OnRewardAdsShowed += OnRewardAdsShowed;
        _listeners.Add();
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnToolActivate -= ArmFirst;
        Model.OnToolDeactivate -= DropQuietPeriod;
        HobrineHandler.OnRewardAdsShowed -= OnRewardAdsShowed;
        _listeners.Remove();

        // Nobody sees the notice any more, so it counts anew once the HUD is back.
        if (_timer is not null)
        {
            StopAll();
            Arm(seconds: 0);
        }

        _delayTimer?.PauseTimer();
    }

    protected override void OnDestroy()
    {
        _delayTimer?.KillTimer();
        _timer?.KillTimer();
    }

    private void ArmFirst() => Arm(Remote.FirstInterTimerDelay);

    /// <summary>Begins a quiet period of so many seconds, or goes on with the one that there is.</summary>
    private void Arm(int seconds)
    {
        if (Vantrel.noAds)
            return;

        if (_delayTimer is null)
            _delayTimer = Play(seconds, OnQuietPeriodOver);
        else
            _delayTimer.ContinueTimer();
    }

    private void OnQuietPeriodOver()
    {
        _delayTimer = null;

        if (!HobrineHandler.IsInterstitialAvailable(VantrelConfig.INT_TIMER))
        {
            Arm(Remote.InterAfterInterDelay);
            return;
        }

        var seconds = Remote.InterTimerDuration;
        _advertisementNotifier.InitializeTimer(seconds);
        _timer?.KillTimer();
        _timer = Play(seconds, OnCountdownOver);
        _timer.OnSecondsUpdate += left => _advertisementNotifier.SetNotifyMessage(Math.Max(left, 1));
    }

    private void OnCountdownOver()
    {
        _timer = null;

        // A talk, a rescue or a film has taken the input, and is spared.
        if (InputEvents.IsInputOn() && HobrineHandler.ShowInterstitial(VantrelConfig.INT_TIMER, OnInterstitialClosed))
        {
            // Off and on again drops the drag that the advert has interrupted.
            EventHolder<InputEvents.OnDeactivateInput>.CallEvent(new());
            EventHolder<UIEvents.OnJoysticHide>.CallEvent(new());
            EventHolder<InputEvents.OnActivateInput>.CallEvent(new());
        }

        _advertisementNotifier.Deactivate();
        Arm(Remote.InterAfterInterDelay);
    }

    private void OnInterstitialClosed()
    {
        if (GeneralSaveHandler.IsGemPerInterstitial)
        {
            var flight = GameConfig.Instance.UI.Resources;
            CharacterSaveHandler.AddGems(1, updateDelay: flight.RoundSpawnRadiusDuration + flight.RoundSpawnMotionDuration);
            EventHolder<ResourceEvents.OnGemsRoundGet>.CallEvent(new(_advertisementNotifier.Transform.Position, IsShop: false, Count: 1));
        }

        if (GeneralSaveHandler.IsNoAdsFirstShown)
        {
            EventHolder<HobrineEvents.OnNoAdsInterShow>.CallEvent(new());
            return;
        }

        GeneralSaveHandler.SetNoAdsAsShown();
        EventHolder<HobrineEvents.OnNoAdsShow>.CallEvent(new());
    }

    private void OnRewardAdsShowed()
    {
        StopAll();
        Arm(Remote.InterAfterRewardDelay);
    }

    private void DropQuietPeriod()
    {
        _delayTimer?.KillTimer();
        _delayTimer = null;
    }

    private void StopAll()
    {
        DropQuietPeriod();
        _timer?.KillTimer();
        _timer = null;
        _advertisementNotifier.Deactivate();
    }

    private Timer Play(int seconds, Action onComplete)
    {
        var timer = new Timer(World, TimeSpan.FromSeconds(seconds));
        timer.OnComplete += onComplete;
        timer.PlayTimer();
        return timer;
    }
}
