namespace Game;

/// <summary>A product as the stand-in for the store lists it.</summary>
[Authored]
public sealed record StoreListing
{
    public required IAPProductSO Product { get; init; }

    public required string Price { get; init; }

    public required LocalizationTextSetter Title { get; init; }

    public required Sprite Picture { get; init; }
}

/// <summary>
/// Stands in for the store: it asks to confirm, charges nothing, and grants a moment later. A grant waits in the preferences
/// until a listener takes it, so neither a film nor a closed game loses it.
/// </summary>
public sealed class LocalStore : Component, IProductCatalogue
{
    private const string WaitingKey = "store_waiting_grants";

    [Authored] private readonly List<StoreListing> _listings = [];
    [Authored] private readonly StoreQuestion _question = null!;
    [Authored] private readonly float _connectSeconds = 0.1f;

    private readonly List<Func<IAPProductSO, bool>> _listeners = [];
    private readonly List<IAPProductSO> _waiting = [];
    private bool _isBusy;
    private bool _isOfferDue;

    public event Action? OnReady;

    public bool IsReady { get; private set; }

    /// <summary>Real seconds from the confirmation to the grant.</summary>
    [Authored]
    public float DeliverySeconds { get; set; } = 0.3f;

    /// <summary>A confirmed purchase comes to nothing, like a payment that is declined.</summary>
    public bool IsFailing { get; set; }

    public string? GetPriceText(IAPProductSO product) => Listing(product.AndroidId)?.Price;

    /// <summary>One purchase at a time: a request during another one is ignored.</summary>
    public void Request(IAPProductSO product)
    {
        if (!IsReady || _isBusy || Listing(product.AndroidId) is not { } listing)
            return;

        _isBusy = true;
        World.Services.Copy(_question, Transform).Ask(listing, isConfirmed => OnAnswer(listing.Product, isConfirmed));
    }

    public void AddGrantListener(Func<IAPProductSO, bool> take)
    {
        _listeners.Add(take);
        _isOfferDue = true;
    }

    public void RemoveGrantListener(Func<IAPProductSO, bool> take) => _listeners.Remove(take);

    protected override void OnStart()
    {
        _waiting.AddRange(World.Preferences.GetText(WaitingKey).Split(' ').Select(id => Listing(id)?.Product).OfType<IAPProductSO>());

        this.Later(_connectSeconds, () =>
        {
            IsReady = true;
            OnReady?.Invoke();
        });
    }

    protected override void OnFrame()
    {
        if (_isOfferDue && !_isBusy)
            OfferGrants();
    }

    private StoreListing? Listing(string id) => _listings.Find(listing => listing.Product.AndroidId == id);

    private void OnAnswer(IAPProductSO product, bool isConfirmed)
    {
        _isBusy = isConfirmed && !IsFailing;

        if (!_isBusy)
            return;

        _waiting.Add(product);
        StoreWaiting();
        this.Later(DeliverySeconds, () => (_isBusy, _isOfferDue) = (false, true));
    }

    /// <summary>Goes over copies of the lists, since a listener may close its screen when it takes a grant.</summary>
    private void OfferGrants()
    {
        _isOfferDue = false;

        foreach (var product in _waiting.ToArray())
            SaveHandlers.InOneWrite(() => Offer(product));
    }

    private void Offer(IAPProductSO product)
    {
        if (!_listeners.ToArray().Any(take => take(product)))
            return;

        _waiting.Remove(product);
        StoreWaiting();
    }

    private void StoreWaiting()
    {
        World.Preferences.SetText(WaitingKey, string.Join(' ', _waiting.Select(product => product.AndroidId)));
        World.Preferences.Flush();
    }
}
