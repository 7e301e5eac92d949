/*
 * While enabled, answers each OnNoAds event by switching the message on and playing it, with
 * Deactivate as the callback that hides it at the end.
 */
using Game.Events;

namespace Game.UI;

public sealed class NoAdsMessageManager : Component
{
    [Authored, FillsItself] private readonly NoAdsMessage _noAds = null!;

    protected override void OnEnable() => EventHolder<UIEvents.OnNoAds>.AddListener(OnNoAds);

    protected override void OnDisable() => EventHolder<UIEvents.OnNoAds>.RemoveListener(OnNoAds);

    private void OnNoAds(UIEvents.OnNoAds e)
    {
        _noAds.Activate();
        _noAds.Show(_noAds.Deactivate);
    }
}
