using Game.Events;

namespace Game.UI;

/// <summary>Sells the popup's cards. A grant closes the popup first, so that the HUD is there to show what has come.</summary>
public sealed class PropositionsNoAdsView : NoAdsProposeView
{
    [Authored, FillsItself] private readonly List<BaseNoAdsProposition> _noAdsPropositions = [];

    [Inject] private readonly IProductCatalogue _catalogue = null!;

    private CardSales<BaseNoAdsProposition> _sales = null!;

    public override void OnInitializing() => _sales = new(_catalogue, _noAdsPropositions, Grant);

    public override void OnSubscribeEvents() => _sales.Open();

    public override void OnUnsubscribeEvents() => _sales.Close();

    private static void Grant(BaseNoAdsProposition card)
    {
        EventHolder<UIEvents.NoAds.OnExitPress>.CallEvent(new());
        card.GetProposition(isShop: false);
    }
}
