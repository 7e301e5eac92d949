/*
 * Decides on enabling whether the button is hidden, connected at once, or connected when the
 * catalogue becomes ready. A press only raises OnEnterPress and leaves opening the offer to its
 * listeners.
 */
using Game.Events;

namespace Game.UI;

/// <summary>The HUD's button that opens the no-adverts offer. It hides itself before the first offer, and after a purchase.</summary>
public sealed class NoAdsController : Component
{
    [Authored, FillsItself] private readonly Button _noAdsButton = null!;

    [Inject] private readonly IProductCatalogue _catalogue = null!;

    public void Hide() => _noAdsButton.Object.SetActive(false);

    protected override void OnEnable()
    {
        if (Vantrel.noAds || !GeneralSaveHandler.IsNoAdsFirstShown)
            Hide();
        else if (_catalogue.IsReady)
            Connect();
        else
            _catalogue.OnReady += Connect;
    }

    protected override void OnDisable()
    {
        // Removing a handler that was never added does nothing, so these two lines serve each path
        // through OnEnable, even when the store never became ready.
        _catalogue.OnReady -= Connect;
        _noAdsButton.Clicked -= OnNoAdsButtonClicked;
    }

    private static void OnNoAdsButtonClicked() => EventHolder<UIEvents.NoAds.OnEnterPress>.CallEvent(new());

    private void Connect()
    {
        _catalogue.OnReady -= Connect;
        _noAdsButton.Clicked += OnNoAdsButtonClicked;
    }
}
