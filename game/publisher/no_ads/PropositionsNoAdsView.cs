using Game.Events;

namespace Game.UI;

/// <summary>Sells the popup's cards, and closes it with the end of adverts: the HUD has to be there to show what else the pack brings.</summary>
public sealed class PropositionsNoAdsView : NoAdsProposeView
{
    [Authored, FillsItself] private readonly List<BaseNoAdsProposition> _noAdsPropositions = [];

    [Inject] private readonly IProductCatalogue _catalogue = null!;

    private CardSales _sales = null!;
    private Listeners _listeners = null!;

    public override void OnInitializing()
    {
        _sales = new(_catalogue, _noAdsPropositions);
        _listeners = new Listeners().On<HobrineEvents.OnNoAds>(_ => EventHolder<UIEvents.NoAds.OnExitPress>.CallEvent(new()));
    }

    public override void OnSubscribeEvents()
    {
        _sales.Open();
        _listeners.Add();
    }

    public override void OnUnsubscribeEvents()
    {
        _sales.Close();
        _listeners.Remove();
    }
}
