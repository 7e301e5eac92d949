using Game.Events;

namespace Game.UI;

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
