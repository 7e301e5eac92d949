using Game.Events;
using Game.Shelter;

namespace Game.Entity;

/// <summary>
/// Hold all that a level of the shelter still needs. The card leads to the raids as long as something is missing that home doesn't
/// have, and then to the rest.
/// </summary>
public sealed class StartRaidTask : BasePriceTask
{
    [Authored] private readonly ShelterLevelData _shelterLevel = null!;

    protected override bool IsPaid => false;

    protected override IReadOnlyList<ResourceCapacity> GetPrice() => _shelterLevel.OpenResources.ConvertAll(price =>
        price with { Capacity = ShelterSaveHandler.GetLeftResource(price.Capacity, price.Data) });

    protected override void Listen(Listeners listeners) => base.Listen(listeners
        .On<ResourceEvents.OnResourcesWereAdded>(_ => CompleteIfHeld())
        .On<ResourceEvents.OnResourcesWereRemoved>(_ => CompleteIfHeld()));

    protected override void OnTaskChecked()
    {
        // The save forgets the payments when the level is claimed.
        EventHolder<TaskEvents.Progression.OnShelterBuildedCheck>.CallEvent(new(_shelterLevel, AddFound));
        CompleteIfHeld();
    }

    protected override bool IsToBeGathered(IReadOnlyList<ResourceData> missing) => missing.All(ResourcesHandler.IsAbout);

    private void CompleteIfHeld()
    {
        if (IsShown && ResourcesSaveHandler.GetMissing(GetPrice()).Count == 0)
            AddProgress(1);
    }
}
