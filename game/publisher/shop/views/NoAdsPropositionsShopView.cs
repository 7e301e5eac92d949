/*
 * Shows or hides all cards and decorations of the section together by the one noAds flag, which is
 * read at each opening and again after a grant. A delivery passes through the base class, which
 * finds the card and runs Grant inside a single save.
 */
namespace Game.UI;

/// <summary>The section of no-adverts packs. It goes as a whole when one of them is bought.</summary>
public sealed class NoAdsPropositionsShopView : ShopUIView
{
    [Authored] private readonly List<PropositionElement> _propositionElements = [];
    [Authored, FillsItself] private readonly List<BaseNoAdsProposition> _noAdsPropositions = [];

    [Inject] private readonly IProductCatalogue _catalogue = null!;

    private CardSales _sales = null!;

    public override void OnInitializing() => _sales = new(_catalogue, _noAdsPropositions);

    public override void OnSubscribeEvents()
    {
        ShowSection();
        _sales.Open();
    }

    public override void OnUnsubscribeEvents() => _sales.Close();

    public override bool Deliver(IAPProductSO product) => Deliver(product, _noAdsPropositions, Grant);

    private void Grant(BaseNoAdsProposition card)
    {
        // While the view is not running, the gem icons fly to the HUD's counter instead of the
        // shop's.
        card.GetProposition(isShop: IsRunning);
        ShowSection();
    }

    private void ShowSection()
    {
        foreach (var part in _noAdsPropositions.Concat<Switchable>(_propositionElements))
            part.Object.SetActive(!Vantrel.noAds);
    }
}
