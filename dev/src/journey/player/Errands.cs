using Game.UI;

namespace Dev.Journeys;

/// <summary>Does what the task card asks for, one move at a time. How a player finds the way there depends on what he knows.</summary>
public abstract class Errands(Session session, Hand hand, Walker walker, Panels panels, IKnowledge known)
{
    /// <summary>Metres within which a task's arrows and a purchase mean the same place.</summary>
    private const float SamePlace = 1;

    /// <summary>Metres from his goal beyond which he ignores the panels that open on his way.</summary>
    private const float NearPlace = 4;

    private string? _savingFor;

    protected IKnowledge Known => known;

    /// <summary>What has left the wallet counts as paid only when it lands.</summary>
    protected bool IsAnythingFlying => session.Saved.Resources.InFlight.Values.Any(count => count > 0);

    protected Gatherer Gatherer { get; } = new(session, walker, known);

    /// <returns>What the player is doing, in a few words.</returns>
    public abstract string Pursue(BaseTask task);

    /// <summary>One move towards what he lacks for a purchase, and knows no source of.</summary>
    protected abstract string LookFor(ResourceCapacity lacking, Purchase wanted);

    /// <summary>Does what a task wants at its place.</summary>
    protected string WorkAt(Vector3 target, BaseTask task)
    {
        if (task is DestroyObjectTask or CleanZoneTask)
            return BreakAt(target);

        if (task is CompleteEnemyWaveTask)
            return SoundHorn(target);

        return known.Offers.FirstOrDefault(purchase => Vector3.Distance(purchase.Place, target) < SamePlace) is { } wanted ? Buy(wanted) : Visit(target);
    }

    protected string Visit(Vector3 target)
    {
        if (walker.DistanceTo(target) > NearPlace || !panels.Operate())
            Gatherer.GoTo(target, within: 0.4f);

        return "goes where the arrows lead";
    }

    protected string Buy(Purchase purchase)
    {
        var isPaying = walker.DistanceTo(purchase.Place) < SamePlace && IsAnythingFlying;

        if (!isPaying && purchase.Lacking.FirstOrDefault() is { Data: { } resource } lacking)
            return $"{(Gatherer.Gather(resource) ? $"gathers {resource.Name}" : LookFor(lacking, purchase))} for {purchase.Name}";

        if ((Gatherer.GoTo(purchase.Place, within: 0.4f) || walker.DistanceTo(purchase.Place) < 2) && !panels.Operate() && !purchase.Lacking.Any())
            panels.Order();

        return purchase.IsPaid ? $"waits for {purchase.Name}" : $"pays for {purchase.Name}";
    }

    protected string Wait(string why)
    {
        walker.Stand();
        return why;
    }

    private string BreakAt(Vector3 target)
    {
        if (known.Breakable.MinBy(thing => Vector3.Distance(thing.Transform.Position, target)) is not { } nearest)
            return Wait("finds nothing to break");

        Gatherer.Break(nearest);
        return $"breaks {nearest.Object.Name}";
    }

    private string SoundHorn(Vector3 tile)
    {
        var required = session.Find<TerritoryContainer>()!.TryGetTerritoryBy(TerritorySaveHandler.TerritoryIndex, out var territory)
            ? territory.GetEnemyWaveBy(TerritorySaveHandler.WaveIndex).LevelData.WaveCondition.RequiredPower
            : 0;
        var unclaimed = known.Offers.Where(purchase => purchase is { IsPaid: true, Power: > 0 }).ToList();

        // While timers run he saves up for the next thing, until all of them together make him strong enough.
        if (CharacterSaveHandler.GetPower + unclaimed.Sum(purchase => purchase.Power) < required && ChoosePower() is { } next)
            return Buy(next);

        // A turret that is being upgraded is missing from the fight.
        if (unclaimed.Count > 0)
            return Buy(unclaimed[0]);

        // From the motorbike he sees the whole yard.
        if (CharacterSaveHandler.GetPower < required)
        {
            Gatherer.GoTo(session.Find<MotorbikeController>()!.Transform.Position, within: 3);
            return "looks for something that gives power";
        }

        if (!hand.Tap<StartWaveButton>())
            Gatherer.GoTo(tile);

        return "sounds the horn";
    }

    /// <summary>What gives the most power for the least gathering. He sticks to that choice.</summary>
    private Purchase? ChoosePower()
    {
        var offers = known.Offers.Where(purchase => purchase is { IsPaid: false, Power: > 0 }).ToList();

        var best = offers.Find(purchase => purchase.Name == _savingFor && !purchase.Lacking.Any(IsRunOut))
            ?? offers.MinBy(purchase => (purchase.Lacking.Sum(entry => entry.Capacity * (IsRunOut(entry) ? 100f : 1)) + purchase.Price.Sum(entry => entry.Capacity / 4f)) / purchase.Power);

        _savingFor = best is not null && best.Lacking.Any() ? best.Name : null;
        return best;
    }

    private bool IsRunOut(ResourceCapacity lacking) => !Gatherer.HasSource(lacking.Data);
}
