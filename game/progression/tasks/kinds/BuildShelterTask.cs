/*
 * Applies the price logic of the base to one shelter level, with progress from the build event of
 * that level or from a check answered through AddFound.
 */
using Game.Events;
using Game.Shelter;

namespace Game.Entity;

/// <summary>Pay for a level of the shelter, wait for it and claim it.</summary>
public sealed class BuildShelterTask : BasePriceTask
{
    [Authored] private readonly ShelterLevelData _shelterLevel = null!;

    /// <summary>
    /// No level is named here: while any build runs or waits, the base counts nothing as missing.
    /// </summary>
    protected override bool IsPaid => ShelterSaveHandler.IsBuildingNow() || ShelterSaveHandler.IsCompleteBuilding();

    /// <summary>
    /// These are amounts left after earlier payments; the base then subtracts what the wallet
    /// holds.
    /// </summary>
    protected override IReadOnlyList<ResourceCapacity> GetPrice() => _shelterLevel.OpenResources.ConvertAll(price =>
        new ResourceCapacity(price.Data, ShelterSaveHandler.GetLeftResource(price.Capacity, price.Data), isPerkAffect: true));

    protected override void Listen(Listeners listeners) => base.Listen(listeners
        .On<TaskEvents.Task.OnShelterBuilded>(e => e.ShelterLevel == _shelterLevel, _ => AddProgress(1)));

    protected override void OnTaskChecked() => EventHolder<TaskEvents.Progression.OnShelterBuildedCheck>.CallEvent(new(_shelterLevel, AddFound));
}
