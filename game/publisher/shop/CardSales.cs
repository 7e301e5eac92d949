namespace Game.UI;

/// <summary>Connects offer cards to the store while their screen is open: prices and presses.</summary>
internal sealed class CardSales(IProductCatalogue catalogue, IReadOnlyList<BaseProposition> cards)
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

        foreach (var card in cards)
            card.OnPress -= catalogue.Request;
    }

    private void Connect()
    {
        catalogue.OnReady -= Connect;

        foreach (var card in cards)
        {
            card.SetProductPrice(catalogue);
            card.OnPress += catalogue.Request;
        }
    }
}
