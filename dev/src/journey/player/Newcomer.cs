namespace Dev.Journeys;

/// <summary>
/// Finds his way by the screen alone. He buys what makes him stronger, goes where arrows or camera lead him, gathers what the card
/// lists, and asks when he knows no further.
/// </summary>
public sealed class Newcomer(Session session, Hand hand, Walker walker, Panels panels, Lookout lookout, WholeMap map)
    : Errands(session, hand, walker, panels, new Memory(session, map))
{
    /// <summary>What he does while the screen tells him nothing.</summary>
    public const string AtLoss = "looks round";

    /// <summary>Moves, of a fifth of a second each, for which he looks round before he asks.</summary>
    private const int Hesitation = 10;

    /// <summary>Metres between a task's mark and the last arrow that leads to it.</summary>
    private const float Nearby = 3;

    private readonly Session _session = session;
    private readonly Panels _panels = panels;
    private readonly TaskCard _card = new(session);
    private readonly Trail _trail = new(session, walker);
    private int _hesitated;
    private BaseTask? _task;

    /// <summary>Where the present task takes place, once he has been led there.</summary>
    private Vector3? _mark;

    /// <summary>What makes him stronger and can be paid for at once. For a better tool he waits until it is ready.</summary>
    private Purchase? Bargain => Known.Offers.FirstOrDefault(offer =>
        !offer.Lacking.Any() && (offer.Name == Catalogue.ToolName || offer is { IsPaid: false, Power: > 0 }));

    public override string Pursue(BaseTask task)
    {
        if (lookout.Watch())
            return Wait("watches what the camera shows");

        _task ??= task;

        if (_task != task)
        {
            if (++_hesitated < Hesitation)
                return Wait("reads the card");

            (_task, _hesitated) = (task, 0);

            if (lookout.Ask(_panels.TaskCard, _card.MissingFor(task)))
                return "asks the new card";
        }

        if (GoOn(task) is { } move)
        {
            _hesitated = 0;
            return move;
        }

        return ++_hesitated > Hesitation && lookout.Ask(_panels.TaskCard, _card.MissingFor(task)) ? "asks the card" : Wait(AtLoss);
    }

    /// <summary>Asks at the place that he needs it for, where he may also get a part of what he wants.</summary>
    protected override string LookFor(ResourceCapacity lacking, Purchase wanted) =>
        !Gatherer.GoTo(wanted.Place, within: 0.4f) ? $"goes to ask for {lacking.Data.Name}"
        : lookout.Ask(_panels.MagnifierOf(lacking.Data), [lacking.Data]) || lookout.Ask(_panels.LockedOffer, [.. wanted.Lacking.Select(entry => entry.Data)]) ? $"asks for {lacking.Data.Name}"
        : _panels.Order() ? "takes a part"
        : Wait(AtLoss);

    /// <returns>Null if he knows no further.</returns>
    private string? GoOn(BaseTask task)
    {
        if (Bargain is { } bargain)
            return Buy(bargain);

        if (lookout.Source is { } source)
            return Try(source);

        // At the very beginning there is no card, and at the end of a raid he takes along what he has seen.
        if ((!_panels.IsTaskShown || task is CoomingSoonTask) && Gatherer.GatherAnything())
            return "takes what he sees";

        var end = _trail.End;

        if (FindMark(task, end ?? lookout.Way) is { } mark)
            return WorkAt(mark, task);

        if (end is { } place)
            return Visit(place);

        if (_card.MissingFor(task).Find(Gatherer.HasSource) is { } resource && Gatherer.Gather(resource))
            return $"gathers {resource.Name}";

        return IsAnythingFlying ? Wait("waits for what flies") : null;
    }

    /// <summary>Breaks what the camera has shown, or presses what there is to press.</summary>
    private string Try(Vector3 source)
    {
        if (Known.Breakable.FirstOrDefault(thing => Vector3.Distance(thing.Transform.Position, source) < 1) is { } shown)
        {
            Gatherer.Break(shown);
        }
        else if (Gatherer.GoTo(source, within: 0.4f))
        {
            // The place opens its panel.
            _session.Run(seconds: 1);
            lookout.Forget();

            if (!_panels.Operate())
                _panels.Order();
        }

        return "goes where the camera went";
    }

    /// <summary>He keeps to a mark until it has gone, or until the task has another one.</summary>
    private Vector3? FindMark(BaseTask task, Vector3? hint)
    {
        var marks = map.PlacesOf(task).ToList();

        if (_mark is not { } known || !marks.Contains(known))
            _mark = marks.Where(mark => hint is { } place && Vector3.Distance(mark.Flat(), place.Flat()) < Nearby).Cast<Vector3?>().FirstOrDefault();

        return _mark;
    }
}
