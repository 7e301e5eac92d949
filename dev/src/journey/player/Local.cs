/*
 * Turns the current task into one move and returns a few words about it. Pursue chooses by the
 * task's type: gathering, a raid errand, or work at the first place on the map. Where gathering
 * fails, FlyOrHunt tries a flight, then a hunt, then waits.
 */
namespace Dev.Journeys;

/// <summary>Knows the map by heart: every source, and where each task ends. Flies out or hunts for what has run out.</summary>
public sealed class Local(Session session, Hand hand, Walker walker, Fighter fighter, Panels panels, WholeMap map)
    : Errands(session, hand, walker, panels, map)
{
    private readonly WholeMap _map = map;
    private readonly TaskCard _card = new(session);
    private readonly Raider _raider = new(session, hand, walker, map);

    public override string Pursue(BaseTask task)
    {
        if (task is CollectResourceTask)
            return Gather(_card.ShownBy(task.TaskInfo.Icon));

        if (task is CoomingSoonTask && LevelSMController.IsRaid)
            return _raider.LootAndLeave();

        if (task is GatherForShelterTask)
            return _raider.GatherMissing();

        // Null also covers a lack that only raids can fill; with nothing missing at all, FlyOut
        // just stands.
        if (task is StartRaidTask)
            return _raider.MissingAtHome() is { } missing ? Gather(missing) : _raider.FlyOut();

        // Without the cast, an empty list would yield the zero vector, not null.
        return _map.PlacesOf(task).Cast<Vector3?>().FirstOrDefault() is { } target ? WorkAt(target, task) : Wait("waits for the task's place to show");
    }

    protected override string LookFor(ResourceCapacity lacking, Purchase wanted) => FlyOrHunt(lacking.Data, lacking.Capacity);

    private string Gather(ResourceData resource) => Gatherer.Gather(resource) ? $"gathers {resource.Name}" : FlyOrHunt(resource, lacking: 1);

    /// <summary>
    /// Gather passes a lack of 1, below the raider's limit of 15, so for wood or iron he hunts; 16
    /// would allow a flight.
    /// </summary>
    private string FlyOrHunt(ResourceData resource, int lacking) =>
        _raider.IsWorthFlyingFor(resource, lacking) ? $"{_raider.FlyOut()} for {resource.Name}"
        : fighter.Hunt() ? $"hunts for {resource.Name}"
        : Wait($"finds no {resource.Name}");
}
