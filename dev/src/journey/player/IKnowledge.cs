namespace Dev.Journeys;

/// <summary>What a player knows of the world. He goes to nothing else, whatever the game knows.</summary>
public interface IKnowledge
{
    /// <summary>What still stands, and what his tool is good enough for.</summary>
    IEnumerable<LootableController> Breakable { get; }

    IEnumerable<ResourcePickUpController> Bundles { get; }

    IEnumerable<Purchase> Offers { get; }

    /// <summary>The units of a resource that a thing will give.</summary>
    int AmountIn(LootableController thing, ResourceData resource);
}
