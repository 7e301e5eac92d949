namespace Game.UI;

/// <summary>Gives the player what he has bought as soon as the store grants it, whatever is on the screen by then.</summary>
public sealed class Deliveries : Component
{
    [Inject] private readonly IProductCatalogue _catalogue = null!;
    [Inject] private readonly ShopUIController _shop = null!;

    protected override void OnStart() => Run(Begin());

    protected override void OnDestroy() => _catalogue.RemoveGrantListener(_shop.Deliver);

    // The tasks decide whether a pack holds gems. And whoever quits during the welcome begins a new game, which would take the
    // resources back.
    private IEnumerator<Wait> Begin()
    {
        yield return Wait.Until(static () => TaskSaveHandler.IsInitialized && !TutorialSaveHandler.IsWelcomeTutorial);
        _catalogue.AddGrantListener(_shop.Deliver);
    }
}
