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
/// a bundle, else to such a crafting station. Where home has run out, it shows where raids begin.
/// </summary>
public sealed class ResourcesHandler : Component
{
    [Inject] private readonly CharacterController _character = null!;

    private readonly List<LootableController> _lootables = [];
    private readonly List<ResourcePickUpController> _pickUps = [];
    private readonly List<ICraftingStation> _crafts = [];
    private readonly List<RaidSource> _raids = [];
    private readonly List<WayBarrier> _barriers = [];
    private readonly List<Vector3> _corners = [];
    private Listeners _listeners = null!;
    private CameraTour? _tour;
    private bool _areSourcesThere;

    /// <summary>
    /// The scene has a source of the resource for the player's tool. Also true if nobody can tell: before the sources are there, and
    /// when they are gone with their scene, while loot in the air still reaches the wallet.
    /// </summary>
    public static bool IsAbout(ResourceData resource)
    {
        bool? isAbout = null;
        EventHolder<LootableEvents.OnSourceCheck>.CallEvent(new(resource, answer => isAbout = answer || isAbout == true));
        return isAbout != false;
    }

    public void Add(LootableController lootable) => _lootables.Add(lootable);

    public void Add(ResourcePickUpController pickUpResource) => _pickUps.Add(pickUpResource);

    public void Add(ICraftingStation craft) => _crafts.Add(craft);

    public void Add(RaidSource raid) => _raids.Add(raid);

    protected override void OnCreate() => _listeners = new Listeners()
        .On<LootableEvents.OnLootableSearch>(OnLootableSearch)
        .On<LootableEvents.OnSourceCheck>(_ => _areSourcesThere, OnSourceCheck);

    protected override void OnEnable() => _listeners.Add();

    protected override void OnStart() => Run(AwaitSources());

    protected override void OnDisable() => _listeners.Remove();

    /// <summary>They come at the end of the scene's first frame.</summary>
    private IEnumerator<Wait> AwaitSources()
    {
        yield return Wait.EndOfFrame;
        yield return Wait.NextFrame;
        _areSourcesThere = true;
    }

    private void OnSourceCheck(LootableEvents.OnSourceCheck check) => check.OnChecked(
        FindLootable(check.Resource, ignoreLevel: false, LineTo) is not null || FindPickUp(check.Resource, LineTo) is not null);

    private void OnLootableSearch(LootableEvents.OnLootableSearch search)
    {
        if (!_tour.IsAlive() && Find(search) is { } source)
            _tour = CameraTour.Show(source.Place, source.OnArrival);
    }

    /// <summary>
    /// What he can walk to, else what lies behind something that he can break, else a raid. If there is none of these, what takes
    /// a better tool tells the player more than what lies behind a closed gate.
    /// </summary>
    private (Transform Place, Action? OnArrival)? Find(LootableEvents.OnLootableSearch search) =>
        Find(search, WayTo)
        ?? FindBeyondBarrier(search)
        ?? FindRaid(search)
        ?? Find(search with { IgnoreLevel = true }, WayToLowest)
        ?? Find(search, LineTo);

    /// <param name="measure">Metres to a source, never less than the straight line; infinite if it doesn't count.</param>
    private (Transform Place, Action? OnArrival)? Find(LootableEvents.OnLootableSearch search, Func<Transform, float> measure)
    {
        foreach (var resource in search.Resources)
        {
            if (FindLootable(resource, search.IgnoreLevel, measure) is { } lootable)
                return (lootable.Transform, () => Highlight(lootable));

            if (FindPickUp(resource, measure) is { } pickUp)
                return (pickUp.Transform, null);

            if (FindCraft(resource, measure) is { } craft)
                return (craft.Transform, craft.Observe);
        }

        return null;
    }

    /// <summary>Only a barrier that the player can walk up to and break counts.</summary>
    private (Transform Place, Action? OnArrival)? FindBeyondBarrier(LootableEvents.OnLootableSearch search)
    {
        _barriers.Clear();
        World.Objects.FindAll(_barriers);
        _barriers.RemoveAll(barrier => !barrier.IsBreakable || !barrier.Borders(_character.GetPosition()));
        return _barriers.Count > 0 ? Find(search, LineBeyondBarrier) : null;
    }

    private (Transform Place, Action? OnArrival)? FindRaid(LootableEvents.OnLootableSearch search) =>
        _raids.Find(raid => search.Resources.Any(raid.Brings)) is { } raid ? (raid.Transform, raid.Observe) : null;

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
            .Where(lootable => lootable.Holds(resource)),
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

    private float LineBeyondBarrier(Transform source) =>
        _barriers.Exists(barrier => barrier.Borders(source.Position)) ? LineTo(source) : float.PositiveInfinity;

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
