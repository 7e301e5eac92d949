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
/// Shows where a resource can be found: flies the camera to the lootable that holds it and takes the shortest walk, else to such
/// a bundle, else to such a crafting station. What lies behind a fence or a closed gate counts only if there is nothing else.
/// </summary>
public sealed class ResourcesHandler : Component
{
    [Inject] private readonly CharacterController _character = null!;

    private readonly List<LootableController> _lootables = [];
    private readonly List<ResourcePickUpController> _pickUps = [];
    private readonly List<ICraftingStation> _crafts = [];
    private readonly List<Vector3> _corners = [];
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
    private void OnSourceCheck(LootableEvents.OnSourceCheck check) => check.OnChecked(
        FindLootable(check.Resource, ignoreLevel: false, LineTo) is not null || FindPickUp(check.Resource, LineTo) is not null);

    private void OnLootableSearch(LootableEvents.OnLootableSearch search)
    {
        if (!_tour.IsAlive() && (Find(search, WayTo) ?? FindOutOfReach(search)) is { } source)
            _tour = CameraTour.Show(source.Place, source.OnArrival);
    }

    /// <summary>
    /// The player can walk to nothing that his tool breaks. What takes a better tool then tells him more than what lies behind
    /// a closed gate.
    /// </summary>
    private (Transform Place, Action? OnArrival)? FindOutOfReach(LootableEvents.OnLootableSearch search) =>
        Find(search, LineTo) is { } barred ? Find(search with { IgnoreLevel = true }, WayToLowest) ?? barred : null;

    /// <param name="measure">Metres to a source, never less than the straight line; infinite if it doesn't count.</param>
    private (Transform Place, Action? OnArrival)? Find(LootableEvents.OnLootableSearch search, Func<Transform, float> measure)
    {
        if (FindLootable(search.Resource, search.IgnoreLevel, measure) is { } lootable)
            return (lootable.Transform, () => Highlight(lootable));

        if (FindPickUp(search.Resource, measure) is { } pickUp)
            return (pickUp.Transform, null);

        if (FindCraft(search.Resource, measure) is { } craft)
            return (craft.Transform, craft.Observe);

        return null;
    }

    /// <summary>The player may have been striking its last blow as the camera left.</summary>
    private static void Highlight(LootableController lootable)
    {
        if (lootable.IsAlive())
            lootable.Observe();
    }

    private LootableController? FindLootable(ResourceData resource, bool ignoreLevel, Func<Transform, float> measure) => Nearest(
        _lootables
            .Where(lootable => lootable.IsAlive() && !lootable.IsDestroyed)
            .Where(lootable => ignoreLevel || lootable.Level <= CharacterSaveHandler.ToolLevel)
            .Where(lootable => lootable.GetData.GetResources().Contains(resource)),
        static lootable => lootable.Transform,
        measure);

    private ResourcePickUpController? FindPickUp(ResourceData resource, Func<Transform, float> measure) => Nearest(
        _pickUps.Where(pickUp => pickUp.IsAlive() && !pickUp.IsPickedUp && pickUp.GetResource == resource),
        static pickUp => pickUp.Transform,
        measure);

    private ICraftingStation? FindCraft(ResourceData resource, Func<Transform, float> measure) =>
        Nearest(_crafts.Where(craft => craft.GetResultResource == resource), static craft => craft.Transform, measure);

    /// <summary>Measures the sources from the nearest on, until no other one can be nearer than the best so far.</summary>
    private T? Nearest<T>(IEnumerable<T> sources, Func<T, Transform> placeOf, Func<Transform, float> measure) where T : class
    {
        var (nearest, shortest) = (default(T), float.PositiveInfinity);

        foreach (var source in sources.OrderBy(source => LineTo(placeOf(source))).TakeWhile(source => LineTo(placeOf(source)) < shortest))
        {
            if (measure(placeOf(source)) is var distance && distance < shortest)
                (nearest, shortest) = (source, distance);
        }

        return nearest;
    }

    private float LineTo(Transform source) => (source.Position - _character.GetPosition()).Flat().Length();

    /// <summary>Adds a kilometre for each level of the tool that the source takes, so that the lowest level wins.</summary>
    private float WayToLowest(Transform source) => WayTo(source) + (1000 * (source.Object.Get<LootableController>()?.Level ?? 0));

    /// <summary>Metres that the player has to walk; infinite if the way ends where his arms don't reach the source.</summary>
    private float WayTo(Transform source)
    {
        var start = _character.GetPosition().Flat();
        var end = World.Navigation.NearestReachable(start, source.Position);
        var body = source.Object.Get<Collider>();
        var surface = body?.NearestPoint(end) ?? source.Position;

        if ((surface - end).Flat().Length() > GameConfig.Instance.Character.Overlap.LootRadius
            || (body is not null && BaseOverlapCharacterView.IsFencedOff(World, end, body)))
            return float.PositiveInfinity;

        _corners.Clear();
        World.Navigation.Trace(start, end, _corners);
        _corners.Add(source.Position.Flat());
        return _corners.Zip(_corners.Skip(1), Vector3.Distance).Sum();
    }
}
