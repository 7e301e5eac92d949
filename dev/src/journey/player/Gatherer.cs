namespace Dev.Journeys;

/// <summary>Breaks things and picks up bundles.</summary>
public sealed class Gatherer
{
    /// <summary>Metres from a thing's surface at which the survivor stops to strike it.</summary>
    private const float StrikingDistance = 0.9f;

    /// <summary>Metres from a thing's middle within which a way must end; a bus is that long.</summary>
    private const float Bulk = 2.6f;

    /// <summary>Metres that the survivor runs in a second, and the seconds of one blow.</summary>
    private const float Pace = 6, Swing = 0.6f;

    private readonly Session _session;
    private readonly Walker _walker;
    private readonly IKnowledge _known;
    private Component? _source;
    private ResourceData? _wanted;

    public Gatherer(Session session, Walker walker, IKnowledge known)
    {
        (_session, _walker, _known) = (session, walker, known);

        // The source would keep its whole scene in memory, which the journey measures.
        session.World.Scenes.Unloaded += _ => _source = null;
    }

    /// <summary>One move towards more of a resource.</summary>
    /// <returns>Whether there is any source of it left.</returns>
    public bool Gather(ResourceData resource)
    {
        if (_wanted != resource || !IsLeft(_source))
            (_wanted, _source) = (resource, BestSource(resource));

        return WorkOnSource();
    }

    /// <summary>One move towards the nearest thing to break or to pick up.</summary>
    /// <returns>Whether anything is left.</returns>
    public bool GatherAnything()
    {
        if (!IsLeft(_source))
            (_wanted, _source) = (null, _known.Breakable.Concat<Component>(_known.Bundles).OrderBy(source => _walker.DistanceTo(source.Transform.Position)).FirstOrDefault(CanReach));

        return WorkOnSource();
    }

    public bool HasSource(ResourceData resource) => (_wanted == resource && IsLeft(_source)) || BestSource(resource) is not null;

    public void Break(LootableController thing)
    {
        var middle = thing.Transform.Position;

        if (!_walker.CanReach(middle, Bulk))
        {
            ClearWayTo(middle);
            return;
        }

        // He strikes the nearest thing in reach, so he walks up until this one is the nearest.
        if (DistanceToSurface(thing) <= StrikingDistance)
            _walker.Stand();
        else
            _walker.Approach(middle, within: Math.Max(_walker.DistanceTo(middle) - DistanceToSurface(thing) + StrikingDistance - 0.1f, 0.3f));
    }

    /// <summary>Walks to a place, and breaks what bars the way there.</summary>
    /// <returns>Whether he is there.</returns>
    public bool GoTo(Vector3 place, float within = 0.5f)
    {
        if (_walker.CanReach(place, Bulk))
            return _walker.Approach(place, within);

        ClearWayTo(place);
        return false;
    }

    private bool WorkOnSource()
    {
        if (_source is LootableController thing)
            Break(thing);
        else if (_source is not null)
            _walker.Approach(_source.Transform.Position, within: 0.2f);

        return _source is not null;
    }

    private bool CanReach(Component source) =>
        _walker.CanReach(source.Transform.Position, source is LootableController thing ? RadiusOf(thing) + StrikingDistance : 0.6f);

    /// <summary>A place that no way leads to lies behind something that can be reached from both sides.</summary>
    private void ClearWayTo(Vector3 place)
    {
        var barrier = _known.Breakable
            .Where(thing => _walker.CanReach(thing.Transform.Position, Bulk) && _walker.Leads(place, thing.Transform.Position, Bulk))
            .MinBy(thing => GapTo(thing, from: place) + GapTo(thing, from: _walker.Position));

        if (barrier is null)
            _walker.Approach(place);
        else
            Break(barrier);
    }

    /// <summary>Metres between the end of a way and a thing's surface: more for a tree behind a hedge than for a wreck in its gap.</summary>
    private float GapTo(LootableController thing, Vector3 from) => DistanceToSurface(thing, _session.World.Navigation.NearestReachable(from, thing.Transform.Position));

    /// <summary>What gives the most of it for the time that walking and striking take.</summary>
    private Component? BestSource(ResourceData resource)
    {
        var blow = GameConfig.Instance.Tool.ToolLevelContainer.TryGetToolBy(CharacterSaveHandler.ToolLevel, out var tool) ? tool.Damage : 1;

        var things = from thing in _known.Breakable
                     let amount = _known.AmountIn(thing, resource)
                     where amount > 0
                     select (Source: (Component)thing, Amount: amount, Work: Swing * thing.CurrentHealth / blow);

        var bundles = from bundle in _known.Bundles
                      where bundle.GetResource == resource
                      select (Source: (Component)bundle, Amount: 15, Work: 0f);

        return things.Concat(bundles)
            .OrderByDescending(source => source.Amount / (source.Work + 1 + (_walker.DistanceTo(source.Source.Transform.Position) / Pace)))
            .Select(source => source.Source)
            .FirstOrDefault(CanReach);
    }

    private float DistanceToSurface(LootableController thing) => DistanceToSurface(thing, _walker.Position);

    private static float DistanceToSurface(LootableController thing, Vector3 from) =>
        Vector3.Distance(from.Flat(), (thing.Get<Collider>()?.NearestPoint(from) ?? thing.Transform.Position).Flat());

    private float RadiusOf(LootableController thing) => _walker.DistanceTo(thing.Transform.Position) - DistanceToSurface(thing);

    private bool IsLeft(Component? source) => _known.Breakable.Contains(source) || _known.Bundles.Contains(source);
}
