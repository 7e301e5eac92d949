using Game.UI;

namespace Dev.Journeys;

/// <summary>Does what the task card asks for, one move at a time.</summary>
public sealed class Errands(Session session, Hand hand, Walker walker, Fighter fighter, Panels panels)
{
    /// <summary>Metres within which a task's arrows and a purchase mean the same place.</summary>
    private const float SamePlace = 1;

    /// <summary>Metres from his goal beyond which he ignores the panels that open on his way.</summary>
    private const float NearPlace = 4;

    private readonly Gatherer _gatherer = new(session, walker);
    private readonly Catalogue _catalogue = new(session);
    private readonly Raider _raider = new(session, hand, walker);
    private string? _savingFor;

    /// <returns>What the player is doing, in a few words.</returns>
    public string Pursue(BaseTask task)
    {
        if (task is CollectResourceTask)
            return Gather(session.World.Assets.All<ResourceData>().First(resource => resource.Icon == task.TaskInfo.Icon));

        if (task is CoomingSoonTask && LevelSMController.IsRaid)
            return _raider.LootAndLeave();

        if (task is GatherForShelterTask)
            return _raider.GatherMissing();

        if (task is StartRaidTask)
            return _raider.MissingAtHome() is { } missing ? Gather(missing) : _raider.FlyOut();

        if (_catalogue.PlaceOf(task.TaskID) is not { } target)
            return Wait("waits for the task's place to show");

        if (task is DestroyObjectTask or CleanZoneTask)
            return BreakAt(target);

        if (task is CompleteEnemyWaveTask)
            return SoundHorn(target);

        return _catalogue.All.FirstOrDefault(purchase => Vector3.Distance(purchase.Place, target) < SamePlace) is { } wanted ? Buy(wanted) : Visit(target);
    }

    private string Gather(ResourceData resource, int lacking = 1) =>
        _gatherer.Gather(resource) ? $"gathers {resource.Name}"
        : _raider.IsWorthFlyingFor(resource, lacking) ? $"{_raider.FlyOut()} for {resource.Name}"
        : fighter.Hunt() ? $"hunts for {resource.Name}"
        : Wait($"finds no {resource.Name}");

    private string BreakAt(Vector3 target)
    {
        if (session.All<LootableController>().Where(thing => !thing.IsDestroyed).MinBy(thing => Vector3.Distance(thing.Transform.Position, target)) is not { } nearest)
            return Wait("finds nothing to break");

        _gatherer.Break(nearest);
        return $"breaks {nearest.Object.Name}";
    }

    private string Visit(Vector3 target)
    {
        if (walker.DistanceTo(target) > NearPlace || !panels.Operate())
            _gatherer.GoTo(target, within: 0.4f);

        return "goes where the arrows lead";
    }

    private string Buy(Purchase purchase)
    {
        // What has left the wallet counts as paid only when it lands.
        var isPaying = walker.DistanceTo(purchase.Place) < SamePlace && session.Saved.Resources.InFlight.Values.Any(count => count > 0);

        if (!isPaying && purchase.Lacking.FirstOrDefault() is { Data: { } lacking } entry)
            return $"{Gather(lacking, entry.Capacity)} for {purchase.Name}";

        if ((_gatherer.GoTo(purchase.Place, within: 0.4f) || walker.DistanceTo(purchase.Place) < 2) && !panels.Operate() && !purchase.Lacking.Any())
            panels.Order();

        return purchase.IsPaid ? $"waits for {purchase.Name}" : $"pays for {purchase.Name}";
    }

    private string SoundHorn(Vector3 tile)
    {
        var required = session.Find<TerritoryContainer>()!.TryGetTerritoryBy(TerritorySaveHandler.TerritoryIndex, out var territory)
            ? territory.GetEnemyWaveBy(TerritorySaveHandler.WaveIndex).LevelData.WaveCondition.RequiredPower
            : 0;
        var unclaimed = _catalogue.All.Where(purchase => purchase is { IsPaid: true, Power: > 0 }).ToList();

        // While timers run he saves up for the next thing, until all of them together make him strong enough.
        if (CharacterSaveHandler.GetPower + unclaimed.Sum(purchase => purchase.Power) < required && ChoosePower() is { } next)
            return Buy(next);

        // A turret that is being upgraded is missing from the fight.
        if (unclaimed.Count > 0)
            return Buy(unclaimed[0]);

        if (CharacterSaveHandler.GetPower < required)
            return Wait("finds nothing that gives power");

        if (!hand.Tap<StartWaveButton>())
            _gatherer.GoTo(tile);

        return "sounds the horn";
    }

    /// <summary>What gives the most power for the least gathering. He sticks to that choice.</summary>
    private Purchase? ChoosePower()
    {
        var offers = _catalogue.All.Where(purchase => purchase is { IsPaid: false, Power: > 0 }).ToList();

        var best = offers.Find(purchase => purchase.Name == _savingFor && !purchase.Lacking.Any(IsRunOut))
            ?? offers.MinBy(purchase => (purchase.Lacking.Sum(entry => entry.Capacity * (IsRunOut(entry) ? 100f : 1)) + purchase.Price.Sum(entry => entry.Capacity / 4f)) / purchase.Power);

        _savingFor = best is not null && best.Lacking.Any() ? best.Name : null;
        return best;
    }

    private bool IsRunOut(ResourceCapacity lacking) => !_gatherer.HasSource(lacking.Data);

    private string Wait(string why)
    {
        walker.Stand();
        return why;
    }
}
