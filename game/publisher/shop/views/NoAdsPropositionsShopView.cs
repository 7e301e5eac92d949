namespace Game.UI;

/// <summary>The section of no-adverts packs. It goes as a whole when one of them is bought.</summary>
public sealed class NoAdsPropositionsShopView : ShopUIView
{
    [Authored] private readonly List<PropositionElement> _propositionElements = [];
    [Authored, FillsItself] private readonly List<BaseNoAdsProposition> _noAdsPropositions = [];

    [Inject] private readonly IProductCatalogue _catalogue = null!;

    private CardSales<BaseNoAdsProposition> _sales = null!;

    public override void OnInitializing() => _sales = new(_catalogue, _noAdsPropositions, Grant);

    /// <summary>Takes grants even while the section is hidden: a second pack may have been on its way when the first came.</summary>
    public override void OnSubscribeEvents()
    {
        ShowSection();
        _sales.Open();
    }

    public override void OnUnsubscribeEvents() => _sales.Close();

    private void Grant(BaseNoAdsProposition card)
    {
        card.GetProposition(isShop: true);
        ShowSection();
    }

    private void ShowSection()
    {
        foreach (var part in _noAdsPropositions.Concat<Switchable>(_propositionElements))
            part.Object.SetActive(!Vantrel.noAds);
    }
}
