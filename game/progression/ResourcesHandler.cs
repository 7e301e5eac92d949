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
/// bundle, else to the nearest crafting station.
/// </summary>
public sealed class ResourcesHandler : Component
{
    [Inject] private readonly CharacterController _character = null!;

    private readonly List<LootableController> _lootables = [];
    private readonly List<ResourcePickUpController> _pickUps = [];
    private readonly List<ICraftingStation> _crafts = [];
    private CameraTour? _tour;

    public void Add(LootableController lootable) => _lootables.Add(lootable);

    public void Add(ResourcePickUpController pickUpResource) => _pickUps.Add(pickUpResource);

    public void Add(ICraftingStation craft) => _crafts.Add(craft);

    protected override void OnEnable() => EventHolder<LootableEvents.OnLootableSearch>.AddListener(OnLootableSearch);

    protected override void OnDisable() => EventHolder<LootableEvents.OnLootableSearch>.RemoveListener(OnLootableSearch);

    private void OnLootableSearch(LootableEvents.OnLootableSearch search)
    {
        if (_tour.IsAlive())
            return;

        if (FindLootable(search.Resource, search.IgnoreLevel) is { } lootable)
            _tour = CameraTour.Show(lootable.Transform, onArrival: () => Highlight(lootable));
        else if (FindPickUp(search.Resource) is { } pickUp)
            _tour = CameraTour.Show(pickUp.Transform);
        else if (FindCraft(search.Resource) is { } craft)
            _tour = CameraTour.Show(craft.Transform, onArrival: craft.Observe);
    }

    /// <summary>The player may have been striking its last blow as the camera left.</summary>
    private static void Highlight(LootableController lootable)
    {
        if (lootable.IsAlive())
            lootable.Observe();
    }

    private LootableController? FindLootable(ResourceData resource, bool ignoreLevel) => _lootables
        .Where(lootable => lootable.IsAlive() && !lootable.IsDestroyed)
        .Where(lootable => ignoreLevel || lootable.Level <= CharacterSaveHandler.ToolLevel)
        .Where(lootable => lootable.GetData.GetResources().Contains(resource))
        .MinBy(lootable => DistanceTo(lootable.Transform));

    private ResourcePickUpController? FindPickUp(ResourceData resource) => _pickUps
        .Where(pickUp => pickUp.IsAlive() && !pickUp.IsPickedUp && pickUp.GetResource == resource)
        .MinBy(pickUp => DistanceTo(pickUp.Transform));

    private ICraftingStation? FindCraft(ResourceData resource) => _crafts
        .Where(craft => craft.GetResultResource == resource)
        .MinBy(craft => DistanceTo(craft.Transform));

    private float DistanceTo(Transform source) => (source.Position - _character.GetPosition()).Flat().Length();
}
