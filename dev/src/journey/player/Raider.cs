using Game.Shelter;
using Game.UI;

namespace Dev.Journeys;

/// <summary>Flies out for what home lacks, takes all that a raid offers, and comes back.</summary>
public sealed class Raider(Session session, Hand hand, Walker walker, IKnowledge known)
{
    /// <summary>Units that zombies drop in the time of a raid.</summary>
    private const int MostToHuntFor = 15;

    private readonly Gatherer _gatherer = new(session, walker, known);

    private ShelterLevelContainer Shelter => session.World.Assets.All<ShelterLevelContainer>().First();

    /// <summary>What the task card, and in a raid the HUD, shows as missing for the shelter.</summary>
    private IEnumerable<ResourceData> Missing => ShelterSaveHandler
        .GetLeftResources(Shelter.GetLevelUpgrade(ShelterSaveHandler.GetCurrentLevelIndex() + 1)?.OpenResources ?? [])
        .Where(left => !ResourcesSaveHandler.IsResourceEnough(left))
        .Select(left => left.Data);

    /// <summary>The next thing to gather for the shelter, once all that only raids bring is in the wallet.</summary>
    public ResourceData? MissingAtHome() => Missing.Any(IsOnlyInRaids) ? null : Missing.FirstOrDefault();

    /// <summary>For a resource that has run out at home. Zombies bring a little wood or iron sooner than a raid.</summary>
    public bool IsWorthFlyingFor(ResourceData resource, int lacking) =>
        (resource.Name is not ("wood" or "iron") || lacking > MostToHuntFor) && session.Find<RaidLoaderController>() is not null;

    public string FlyOut()
    {
        // With nothing missing, the task is about to be completed.
        if (session.Find<TaskController>()!.CurrentTask is StartRaidTask && !Missing.Any())
            walker.Stand();
        else
            Use<RaidLoaderController, RaidLoadingCanvas>();

        return "flies out";
    }

    public string GatherMissing()
    {
        if (!Missing.Any(_gatherer.Gather))
            walker.Stand();

        return "gathers what the shelter lacks";
    }

    /// <summary>Leaves by the nearer way, unless the shelter waits for people.</summary>
    public string LootAndLeave()
    {
        if (_gatherer.GatherAnything())
            return "loots";

        if (Missing.Any(resource => resource.Name == "people") || DistanceTo<ResqueController>() < DistanceTo<RaidUnloaderController>())
        {
            Use<ResqueController, RaidResqueCanvas>();
            return "rescues the survivors";
        }

        Use<RaidUnloaderController, RaidUnloadingCanvas>();
        return "takes the exit";
    }

    private bool IsOnlyInRaids(ResourceData resource) => Shelter.IsShelterResource(resource) || resource.Name == "people";

    private float DistanceTo<TPlace>() where TPlace : Component => walker.DistanceTo(session.Find<TPlace>()!.Transform.Position);

    private void Use<TPlace, TPanel>() where TPlace : Component where TPanel : Component
    {
        if (!hand.Tap<TPanel>() && session.Find<TPlace>() is { } place)
            _gatherer.GoTo(place.Transform.Position, within: 0.4f);
    }
}
