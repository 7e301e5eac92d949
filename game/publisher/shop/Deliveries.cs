namespace Game.UI;

/// <summary>Gives the player what he has bought as soon as the store grants it, whatever is on the screen by then.</summary>
public sealed class Deliveries : Component
{
    [Inject] private readonly IProductCatalogue _catalogue = null!;
    [Inject] private readonly ShopUIController _shop = null!;

    // By now the scene has initialised all that saves.
    protected override void OnStart() => _catalogue.AddGrantListener(_shop.Deliver);

    protected override void OnDestroy() => _catalogue.RemoveGrantListener(_shop.Deliver);
}
