/*
 * Gathers what is for sale in the running scene into a list of Purchase records. Each kind of
 * place has a method that combines scene objects from the session, prices from the game's data and
 * progress from the save handlers, and yields nothing while there is nothing to buy. Turrets,
 * tool, gun, crafting and repairs also need a task observer with a target, which gives their
 * place; the others take it from an object in the scene. Purchase.Lacking then compares the price
 * with the wallet.
 */
using Game.NPCs;
using Game.Shelter;
using Game.ShelterHelicopter;

namespace Dev.Journeys;

/// <summary>Everything that the player can pay for at the moment, as the places' panels would show it.</summary>
public sealed class Catalogue(Session session)
{
    public const string ToolName = "tool";

    /// <summary>
    /// Built anew at each access, so callers see the current progress, though the scene objects can
    /// come from a search that Session still reuses.
    /// </summary>
    public IEnumerable<Purchase> All =>
    [
        .. session.All<UpgradePointController>().SelectMany(Turret), .. Tool(), .. Gun(), .. Craft(),
        .. session.All<RepairableController>().SelectMany(Repair),
        .. session.All<NPCSetter>().SelectMany(Training),
        .. session.All<ShelterController>().SelectMany(House), .. session.All<ShelterHelicopter>().SelectMany(SignalFire),
    ];

    private IPerkBonusProvider Perks => session.World.Services.Get<ICharacterLevelSystem>().PerkBonusProvider;

    /// <summary>Where the arrows of a task can end, once its places are open.</summary>
    public IEnumerable<Vector3> PlacesOf(TaskID? id) => session.All<BaseTaskObserver>()
        .Where(observer => observer.TaskID == id)
        .Select(observer => observer.Target?.Position)
        .OfType<Vector3>();

    /// <summary>
    /// The cast to a nullable type makes an empty sequence give null; without it the result would
    /// be the point (0, 0, 0), which looks like a real place.
    /// </summary>
    public Vector3? PlaceOf(TaskID? id) => PlacesOf(id).Cast<Vector3?>().FirstOrDefault();

    private Vector3? PlaceOf(string id) => PlaceOf(session.World.Assets.Get<TaskID>(id));

    private IEnumerable<Purchase> Turret(UpgradePointController site)
    {
        // The name has two uses: it labels the purchase, and it is the id of the TaskID asset
        // through which the place is found.
        var (data, name) = (site.Data, site.Data.Name);

        if (PlaceOf(name) is not { } place)
            yield break;

        // The record decides the stage. Without one, the first build is offered at the perks'
        // price; while paying, the record's remainder counts; during building or claiming nothing
        // is owed. After that comes the next upgrade, and past the last one ElementAtOrDefault
        // gives null, so nothing is offered.
        if (!TurretSaveHandler.TryGetData(data.ID, out var record))
            yield return new(name, place, Perks.ModifyTurretBuildPriceByPerks(data.Resources), data.TurretDatas[0].Power);
        else if (record.ProgressType == TurretProgressType.Paying)
            yield return new(name, place, Owed(data.Resources, record.LeftedResources), data.TurretDatas[0].Power);
        else if (record.ProgressType is TurretProgressType.Build or TurretProgressType.Claim)
            yield return new(name, place, [], data.TurretDatas[0].Power, IsPaid: true);
        else if (data.Upgrades.ElementAtOrDefault(record.UpgradeIndex) is { } upgrade)
            yield return new(name, place, Perks.ModifyTurretUpgradePriceByPerks(upgrade.Resources), PowerOfUpgrade(data, record.UpgradeIndex), record.ProgressType != TurretProgressType.Complete);
    }

    /// <summary>An upgrade's own figure includes the upgrades before it.</summary>
    private static int PowerOfUpgrade(TurretBuildData site, int index) => site.Upgrades[index].Power - (index > 0 ? site.Upgrades[index - 1].Power : 0);

    private IEnumerable<Purchase> Tool()
    {
        // Offers the level after the present one. Its power of 0 keeps it out of
        // Errands.ChoosePower, which considers only offers that add power.
        if (PlaceOf("tool_workshop") is { } place && GameConfig.Instance.Tool.ToolLevelContainer.TryGetToolBy(CharacterSaveHandler.ToolLevel + 1, out var next))
            yield return new(ToolName, place, Perks.ModifyToolPriceByPerks(next.Resources), Power: 0, CharacterSaveHandler.ToolProgression != UpgradeProgressType.Await);
    }

    private IEnumerable<Purchase> Gun()
    {
        if (PlaceOf("weapon_workshop") is { } place && GameConfig.Instance.Weapon.LevelWeaponContainer.TryGetWeaponBy(CharacterSaveHandler.WeaponLevel + 1, out var next))
            yield return new("gun", place, Perks.ModifyGunPriceByPerks(next.Resources), next.PowerToAdd, CharacterSaveHandler.WeaponProgression != UpgradeProgressType.Await);
    }

    /// <summary>The price is that of six pieces, of which the slider proposes half.</summary>
    private IEnumerable<Purchase> Craft()
    {
        var craft = session.World.Assets.All<CraftData>().First();
        var input = craft.CraftSwapRequest.ResourceIn;

        // An input of 5 for one piece gives a price of 30. A saved record for this craft marks it
        // as paid.
        if (PlaceOf("crafting_station") is { } place)
            yield return new("craft", place, [input with { Capacity = input.Capacity * 6 }], Power: 0, CraftSaveHandler.TryGetData(craft.ID, out _));
    }

    private IEnumerable<Purchase> Training(NPCSetter companion)
    {
        var data = companion.NPC.Data;

        // With three upgrades, a companion at level 2 is offered level 3, and one at level 3
        // nothing, so the lookup of the level above never goes past the count.
        if (session.Find<NPCSceneManager>()!.SaveHandler.GetSavedNPCBy(data.ID) is not { } saved
            || saved.State == NPCSaveHandler.NPCState.Recovery
            || saved.UpgradeLevel >= data.Upgrades.Count)
        {
            yield break;
        }

        // Each level's power is a total, so only the difference counts as gain: from 40 to 55 is
        // 15.
        var (now, next) = (data.GetUpgradeData(saved.UpgradeLevel), data.GetUpgradeData(saved.UpgradeLevel + 1));
        yield return new(data.Name, companion.Transform.Position, next.Resources, next.Power - now.Power, saved.State != NPCSaveHandler.NPCState.Idle);
    }

    private IEnumerable<Purchase> Repair(RepairableController broken)
    {
        var model = broken.Object.GetInChildren<ProgressionRepairableView>()!.Model;
        var price = model.RepairableData.Resources;

        // Once a payment has begun, the saved remainder replaces the full price.
        if (!broken.IsRepaired && PlaceOf(model.TaskID) is { } place)
            yield return new(model.RepairableData.Name, place, RepairableSaveHandler.TryGetProgression(model.ID, out var left) ? Owed(price, left) : price, Power: 0);
    }

    private static IEnumerable<Purchase> House(ShelterController shelter)
    {
        // Needs both a next level and its preview switched on in the scene. The two building flags
        // are static, so they hold for every shelter alike.
        if (shelter is { NextLevelData: { } level, NextLevelPreset.Preset: { IsRunning: true } ghost })
            yield return new(level.Name, ghost.TileUpgrade.Position, shelter.LeftResources!, Power: 0, ShelterController.IsBuildingNow || ShelterController.IsCompleteBuilding);
    }

    private static IEnumerable<Purchase> SignalFire(ShelterHelicopter landing)
    {
        if (landing.Object.GetInChildren<InteractionTrigger>() is { } mark)
            yield return new("signal fire", mark.Transform.Position, [landing.Price], Power: 0);
    }

    /// <summary>
    /// A resource that is missing from the remainder is paid off and becomes 0: a price of 20 wood
    /// and 10 stone with 5 wood left gives 5 and 0. The result is a new list, so the price in the
    /// game's data stays as it is.
    /// </summary>
    private static List<ResourceCapacity> Owed(List<ResourceCapacity> price, List<ResourceLeftSaveData> left) =>
        price.ConvertAll(entry => entry with { Capacity = left.Find(owed => owed.ID == entry.Data.ID)?.Count ?? 0 });
}

/// <param name="Price">What is still to be paid.</param>
/// <param name="IsPaid">Its timer runs, or it waits to be claimed.</param>
public sealed record Purchase(string Name, Vector3 Place, List<ResourceCapacity> Price, int Power, bool IsPaid = false)
{
    /// <summary>
    /// Reads the wallet each time it is enumerated. Of a price of 30 with 12 in the wallet, 18 are
    /// lacking; with 40 the entry drops out.
    /// </summary>
    public IEnumerable<ResourceCapacity> Lacking => IsPaid ? [] : Price
        .Select(entry => entry with { Capacity = entry.Capacity - ResourcesSaveHandler.GetResourceCount(entry.Data) })
        .Where(entry => entry.Capacity > 0);
}
