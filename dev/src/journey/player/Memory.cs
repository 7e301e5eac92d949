using Game.UI;

namespace Dev.Journeys;

/// <summary>
/// Knows the part of the map that has been on the screen since the scene was opened. What most of a thing consists of, he can tell by
/// looking; what else is in it, he has seen fall out of one like it. That it takes a better tool, a badge has told him.
/// </summary>
public sealed class Memory : IKnowledge
{
    /// <summary>Seconds between two looks at the screen.</summary>
    private const double Glance = 0.5;

    private readonly Session _session;
    private readonly WholeMap _map;
    private readonly HashSet<Component> _seen = [];
    private readonly HashSet<string> _offers = [];
    private readonly HashSet<(int Kind, ResourceData Resource)> _drops = [];
    private readonly HashSet<int> _tooHard = [];
    private double _lastLook;

    public Memory(Session session, WholeMap map)
    {
        (_session, _map) = (session, map);
        session.Stepped += _ => Look();
        session.World.Scenes.Unloaded += _ => Forget();
    }

    /// <summary>Also what takes a better tool, as long as he hasn't tried.</summary>
    public IEnumerable<LootableController> Breakable => _session.All<LootableController>()
        .Where(thing => !thing.IsDestroyed && _seen.Contains(thing) && (thing.Level <= CharacterSaveHandler.ToolLevel || !_tooHard.Contains(KindOf(thing))));

    public IEnumerable<ResourcePickUpController> Bundles => _map.Bundles.Where(_seen.Contains);

    public IEnumerable<Purchase> Offers => _map.Offers.Where(offer => _offers.Contains(offer.Name));

    public int AmountIn(LootableController thing, ResourceData resource) =>
        LooksLike(thing, resource) || _drops.Contains((KindOf(thing), resource)) ? _map.AmountIn(thing, resource) : 0;

    /// <summary>The same thing in another colour takes as many blows.</summary>
    private static int KindOf(LootableController thing) => thing.GetData.Health;

    private static bool LooksLike(LootableController thing, ResourceData material) =>
        thing.GetData.Resources.MaxBy(drop => drop.ResourceCapacity.Capacity).ResourceCapacity.Data == material;

    private void Look()
    {
        if (_session.Seconds < _lastLook + Glance)
            return;

        _lastLook = _session.Seconds;
        _seen.UnionWith(_map.Bundles.Where(IsInSight));
        _offers.UnionWith(_map.Offers.Where(offer => _session.World.Cameras.Shows(offer.Place)).Select(offer => offer.Name));

        foreach (var thing in _session.All<LootableController>().Where(IsInSight))
        {
            _seen.Add(thing);
            _drops.UnionWith(thing.GetData.GetResources().Where(resource => thing.IsDestroyed || !thing.Holds(resource)).Select(resource => (KindOf(thing), resource)));
        }

        _tooHard.UnionWith(_session.All<LevelFailMessage>().Select(badge => badge.AnchorPoint?.Object.GetInParents<LootableController>()).OfType<LootableController>().Select(KindOf));
    }

    private void Forget()
    {
        _seen.Clear();
        _offers.Clear();
    }

    private bool IsInSight(Component thing) => _session.World.Cameras.Shows(thing.Transform.Position);
}
