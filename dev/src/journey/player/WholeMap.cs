/*
 * Answers questions about the map by filtering the session's objects on their present state, and
 * leaves offers and task places to one shared catalogue.
 */
namespace Dev.Journeys;

/// <summary>Knows everything that there is, and what is left in it.</summary>
public sealed class WholeMap(Session session) : IKnowledge
{
    private readonly Catalogue _catalogue = new(session);

    /// <summary>
    /// The filter runs anew at each enumeration, so destroyed things drop out and a higher tool
    /// level lets more in.
    /// </summary>
    public IEnumerable<LootableController> Breakable => session.All<LootableController>()
        .Where(thing => !thing.IsDestroyed && thing.Level <= CharacterSaveHandler.ToolLevel);

    public IEnumerable<ResourcePickUpController> Bundles => session.All<ResourcePickUpController>().Where(bundle => !bundle.IsPickedUp);

    public IEnumerable<Purchase> Offers => _catalogue.All;

    /// <inheritdoc cref="Catalogue.PlacesOf"/>
    public IEnumerable<Vector3> PlacesOf(BaseTask task) => _catalogue.PlacesOf(task.TaskID);

    /// <summary>
    /// Several drops of one resource add up: capacities of 5 and 3 give 8.
    /// </summary>
    public int AmountIn(LootableController thing, ResourceData resource) => thing.Holds(resource)
        ? thing.GetData.Resources.Where(drop => drop.ResourceCapacity.Data == resource).Sum(drop => drop.ResourceCapacity.Capacity)
        : 0;
}
