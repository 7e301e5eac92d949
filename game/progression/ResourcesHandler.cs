using Game.Events;

namespace Game.Core;

/// <summary>A place that makes a resource out of another one.</summary>
public interface ICraftingStation
{
    ResourceData GetResultResource { get; }

    Transform Transform { get; }

    /// <summary>Lets it pulse while the camera shows it.</summary>
    void Observe();
}

/// <summary>
/// Shows where a resource can be found: flies the camera to the nearest lootable that holds it, else to the nearest
/// bundle, else to the nearest crafting station. What lies behind a closed gate or gap counts only if there is nothing else.
/// </summary>
public sealed class ResourcesHandler : Component
{
    [Inject] private readonly CharacterController _character = null!;

    private readonly List<LootableController> _lootables = [];
    private readonly List<ResourcePickUpController> _pickUps = [];
    private readonly List<ICraftingStation> _crafts = [];
    private Listeners _listeners = null!;
    private CameraTour? _tour;

    public void Add(LootableController lootable) => _lootables.Add(lootable);

    public void Add(ResourcePickUpController pickUpResource) => _pickUps.Add(pickUpResource);

    public void Add(ICraftingStation craft) => _crafts.Add(craft);

    protected override void OnCreate() => _listeners = new Listeners()
        .On<LootableEvents.OnLootableSearch>(OnLootableSearch)
        .On<LootableEvents.OnSourceCheck>(OnSourceCheck);

    protected override void OnEnable() => _listeners.Add();

    protected override void OnDisable() => _listeners.Remove();

    /// <summary>Only what the player's tool can break counts.</summary>
    private void OnSourceCheck(LootableEvents.OnSourceCheck check)
    {
        if (FindLootable(check.Resource, ignoreLevel: false, static _ => true) is not null || FindPickUp(check.Resource, static _ => true) is not null)
            check.OnFound();
    }

    private void OnLootableSearch(LootableEvents.OnLootableSearch search)
    {
        if (!_tour.IsAlive())
            _tour = Show(search, IsReachable) ?? Show(search, static _ => true);
    }

    private CameraTour? Show(LootableEvents.OnLootableSearch search, Predicate<Transform> isWanted)
    {
        if (FindLootable(search.Resource, search.IgnoreLevel, isWanted) is { } lootable)
            return CameraTour.Show(lootable.Transform, onArrival: () => Highlight(lootable));

        if (FindPickUp(search.Resource, isWanted) is { } pickUp)
            return CameraTour.Show(pickUp.Transform);

        if (FindCraft(search.Resource, isWanted) is { } craft)
            return CameraTour.Show(craft.Transform, onArrival: craft.Observe);

        return null;
    }

    /// <summary>The player may have been striking its last blow as the camera left.</summary>
    private static void Highlight(LootableController lootable)
    {
        if (lootable.IsAlive())
            lootable.Observe();
    }

    private LootableController? FindLootable(ResourceData resource, bool ignoreLevel, Predicate<Transform> isWanted) => _lootables
        .Where(lootable => lootable.IsAlive() && !lootable.IsDestroyed)
        .Where(lootable => ignoreLevel || lootable.Level <= CharacterSaveHandler.ToolLevel)
        .Where(lootable => lootable.GetData.GetResources().Contains(resource))
        .OrderBy(lootable => DistanceTo(lootable.Transform))
        .FirstOrDefault(lootable => isWanted(lootable.Transform));

    private ResourcePickUpController? FindPickUp(ResourceData resource, Predicate<Transform> isWanted) => _pickUps
        .Where(pickUp => pickUp.IsAlive() && !pickUp.IsPickedUp && pickUp.GetResource == resource)
        .OrderBy(pickUp => DistanceTo(pickUp.Transform))
        .FirstOrDefault(pickUp => isWanted(pickUp.Transform));

    private ICraftingStation? FindCraft(ResourceData resource, Predicate<Transform> isWanted) => _crafts
        .Where(craft => craft.GetResultResource == resource)
        .OrderBy(craft => DistanceTo(craft.Transform))
        .FirstOrDefault(craft => isWanted(craft.Transform));

    private bool IsReachable(Transform source) => WayBarrier.IsReachable(World, _character.GetPosition().Flat(), source.Position);

    private float DistanceTo(Transform source) => (source.Position - _character.GetPosition()).Flat().Length();
}
