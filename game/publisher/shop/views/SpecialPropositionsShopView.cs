/*
 * Shows the boosts that are still for sale, judged by the saved purchases at each opening and
 * after a grant. A delivery lets the card start and save its boost, plays the upgrade sound, and
 * then refreshes the section.
 */
namespace Game.UI;

/// <summary>The section of lasting damage boosts. Each card goes when it is bought, and the section with the last one.</summary>
public sealed class SpecialPropositionsShopView : ShopUIView
{
    [Authored] private readonly List<PropositionElement> _propositionElements = [];
    [Authored, FillsItself] private readonly List<BaseSpecialProposition> _specialPropositions = [];

    [Inject] private readonly IProductCatalogue _catalogue = null!;
    [Inject] private readonly SoundHandler _soundHandler = null!;

    private CardSales _sales = null!;

    public override void OnInitializing() => _sales = new(_catalogue, _specialPropositions);

    public override void OnSubscribeEvents()
    {
        ShowSection();
        _sales.Open();
    }

    public override void OnUnsubscribeEvents() => _sales.Close();

    public override bool Deliver(IAPProductSO product) => Deliver(product, _specialPropositions, Grant);

    private void Grant(BaseSpecialProposition card)
    {
        card.GetProposition();
        _soundHandler.PlayWorkshopUpgrade();
        // Comes after the card has saved its purchase, because the refresh asks each card whether
        // it is bought.
        ShowSection();
    }

    private void ShowSection()
    {
        foreach (var card in _specialPropositions)
            card.Object.SetActive(!card.IsPropositionPurchased());

        // With two cards and one bought, the decorations stay; with both bought, or no cards in
        // the list, they are hidden.
        foreach (var element in _propositionElements)
            element.Object.SetActive(_specialPropositions.Exists(card => !card.IsPropositionPurchased()));
    }
}
