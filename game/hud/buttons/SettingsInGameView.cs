using Game.Events;

namespace Game.UI;

public sealed class SettingsInGameView : InGameView
{
    [Authored, FillsItself] private readonly GameSettingsButton _settingsButton = null!;

    private GameSettingsController _gameSettings = null!;

    [Inject]
    public void Construct(GameSettingsController gameSettings) => _gameSettings = gameSettings;

    public override void OnSubscribeEvents() => _settingsButton.Subscribe(_gameSettings.EnterSettings);

    public override void OnUnsubscribeEvents() => _settingsButton.Unsubscribe(_gameSettings.EnterSettings);
}

public sealed class GameSettingsButton : BaseButton;

/// <summary>The button that offers to play without adverts: shown once the offer was made, and gone when it was taken.</summary>
public sealed class NoAdsInGameView : InGameView
{
    [Authored, FillsItself] private readonly NoAdsController _noAds = null!;

    public override void OnSubscribeEvents()
    {
        EventHolder<HobrineEvents.OnNoAdsShow>.AddListener(OnNoAdsShow);
        EventHolder<HobrineEvents.OnNoAds>.AddListener(OnNoAds);
    }

    public override void OnUnsubscribeEvents()
    {
        EventHolder<HobrineEvents.OnNoAdsShow>.RemoveListener(OnNoAdsShow);
        EventHolder<HobrineEvents.OnNoAds>.RemoveListener(OnNoAds);
    }

    private void OnNoAdsShow(HobrineEvents.OnNoAdsShow e) => _noAds.Object.SetActive(true);

    private void OnNoAds(HobrineEvents.OnNoAds e) => _noAds.Object.SetActive(false);
}
