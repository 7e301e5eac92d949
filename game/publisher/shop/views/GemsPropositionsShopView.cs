/*
 * Sets up the gem section at each opening: the parents follow the availability of gems, each card
 * gets the look that the saved sales call for, and then the headline is set and the sales are
 * opened. A delivery goes by the same saved record and not by the look, so it also works before
 * the shop was ever open.
 */
namespace Game.UI;

/// <summary>The section of gem packs. It is there once gems are in the game.</summary>
public sealed class GemsPropositionsShopView : ShopUIView
{
    [Authored] private readonly List<UiRect> _gemsParents = [];
    [Authored] private readonly PropositionElement _firstTimePurchase = null!;
    [Authored, FillsItself] private readonly List<GemsProposition> _gemsPropositions = [];

    [Inject] private readonly IProductCatalogue _catalogue = null!;

    private CardSales _sales = null!;

    public override void OnInitializing() => _sales = new(_catalogue, _gemsPropositions);

    public override void OnSubscribeEvents()
    {
        foreach (var parent in _gemsParents)
            parent.Object.SetActive(GeneralSaveHandler.IsGemsAvailable);

        foreach (var card in _gemsPropositions)
        {
            if (PurchasesSaveHandler.IsGemPropositionAlreadySold(card.ProductId))
                card.SetOriginalMode();
            else
                card.SetDiscountMode();
        }

        ShowHeadline();
        _sales.Open();
    }

    public override void OnUnsubscribeEvents() => _sales.Close();

    public override bool Deliver(IAPProductSO product) => Deliver(product, _gemsPropositions, Grant);

    private void Grant(GemsProposition card)
    {
        if (PurchasesSaveHandler.IsGemPropositionAlreadySold(card.ProductId))
        {
            card.AddGems();
            return;
        }

        card.AddDiscountGems();
        PurchasesSaveHandler.AddSoldGemProposition(card.ProductId);
        // Has to follow the grant, which turns the card to its ordinary look; the headline goes
        // once no card is left on discount.
        ShowHeadline();
    }

    private void ShowHeadline() => _firstTimePurchase.Object.SetActive(_gemsPropositions.Exists(card => card.IsDiscount));
}
