namespace Game.UI;

/// <summary>Connects offer cards to the store while their screen is open: prices, presses and grants.</summary>
/// <param name="grant">Applies a product that was granted, by the first card that offers it.</param>
internal sealed class CardSales<T>(IProductCatalogue catalogue, List<T> cards, Action<T> grant) where T : BaseProposition
{
    /// <summary>Until the store is ready, the cards keep their authored prices and their presses do nothing.</summary>
    public void Open()
    {
        if (catalogue.IsReady)
            Connect();
        else
            catalogue.OnReady += Connect;
    }

    public void Close()
    {
        catalogue.OnReady -= Connect;
        catalogue.RemoveGrantListener(Take);

        foreach (var card in cards)
            card.OnPress -= catalogue.Request;
    }

    private void Connect()
    {
        catalogue.OnReady -= Connect;
        catalogue.AddGrantListener(Take);

        foreach (var card in cards)
        {
            card.SetProductPrice(catalogue);
            card.OnPress += catalogue.Request;
        }
    }

    private bool Take(IAPProductSO product)
    {
        if (cards.Find(card => card.IsProposition(product)) is not { } found)
            return false;

        SaveHandlers.InOneWrite(() => grant(found));
        return true;
    }
}
