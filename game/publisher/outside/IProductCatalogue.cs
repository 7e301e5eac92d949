namespace Game;

/// <summary>The store: it knows the prices, sells products, and keeps each grant until the game has taken it.</summary>
public interface IProductCatalogue
{
    /// <summary>Raised once, when prices are known and products can be asked for.</summary>
    event Action? OnReady;

    bool IsReady { get; }

    /// <summary>As the player would read it; nothing for a product that the store doesn't know.</summary>
    string? GetPriceText(IAPProductSO product);

    /// <summary>Begins a purchase. If it succeeds, the grant comes in a later frame.</summary>
    void Request(IAPProductSO product);

    /// <param name="take">Is offered each grant that waits, never within this call, and says whether it has applied it.</param>
    void AddGrantListener(Func<IAPProductSO, bool> take);

    void RemoveGrantListener(Func<IAPProductSO, bool> take);
}

public enum ProductKind
{
    Consumable,
    NonConsumable,
}

/// <summary>Something that the store sells. Saved games know it by its Android id: never change that.</summary>
[Authored]
public sealed class IAPProductSO : Asset
{
    public string AndroidId { get; init; } = "";

    public string IosId { get; init; } = "";

    public ProductKind Kind { get; init; }
}
