using Game.Events;

namespace Game;

/// <summary>The player's wallet. A raid takes from it and adds to it as well.</summary>
public static class ResourcesSaveHandler
{
    private static ISaveLoadSystem _saveLoadSystem = NoSaveStore.Instance;
    private static bool _haveFlightsChanged;

    /// <summary>What the player has, by the resources' ids.</summary>
    public static Dictionary<int, int> GetExistResources => Wallet.Where(entry => entry.Value > 0).ToDictionary();

    private static Dictionary<int, int> Wallet => _saveLoadSystem.Data.Resources.SaveResources;

    private static Dictionary<int, int> InFlight => _saveLoadSystem.Data.Resources.InFlight;

    public static void Initialize(ISaveLoadSystem saveLoadSystem) => (_saveLoadSystem, _haveFlightsChanged) = (saveLoadSystem, false);

    /// <summary>
    /// Notes units that have left their place and count only when their icon lands. This doesn't save: call it before the save
    /// that takes them from their place, and call <see cref="EndFlight"/> before the one that credits them.
    /// </summary>
    public static void BeginFlight(ResourceCapacity units) => ChangeFlight(units.Data.ID, units.Capacity);

    public static void EndFlight(ResourceCapacity units) => ChangeFlight(units.Data.ID, -units.Capacity);

    /// <summary>Puts into the wallet what was flying when the last game was killed. This doesn't save: call it once, after loading.</summary>
    public static void RecoverFlights()
    {
        foreach (var (id, count) in InFlight.Where(entry => entry.Value > 0))
            Wallet[id] = Wallet.GetValueOrDefault(id) + count;

        InFlight.Clear();
    }

    public static bool IsResourceEnough(ResourceCapacity resource) => IsResourcesEnough(resource.Data, resource.Capacity);

    /// <summary>The player can pay the whole price. One without entries is free.</summary>
    public static bool IsResourcesEnough(List<ResourceCapacity> resources) => resources.TrueForAll(IsResourceEnough);

    public static bool IsResourcesEnough(ResourceData resource, int count) => Wallet.TryGetValue(resource.ID, out var held) && held >= count;

    /// <summary>The resources of which the wallet holds less than the price.</summary>
    public static IReadOnlyList<ResourceData> GetMissing(IEnumerable<ResourceCapacity> price) =>
        [.. price.Where(static entry => !IsResourceEnough(entry)).Select(static entry => entry.Data)];

    public static int GetResourceCount(ResourceData resource) => Wallet.GetValueOrDefault(resource.ID);

    /// <summary>What the player has once all that flies to him has landed.</summary>
    public static int GetExpectedCount(ResourceData resource) => GetResourceCount(resource) + InFlight.GetValueOrDefault(resource.ID);

    public static bool IsResource(ResourceData resource) => GetResourceCount(resource) > 0;

    public static void AddResource(ResourceData? resource, int count)
    {
        if (resource is null)
            return;

        Set(resource.ID, GetResourceCount(resource) + count);
        _saveLoadSystem.Save();
        EventHolder<ResourceEvents.OnResourcesWereAdded>.CallEvent(new(resource, count));
    }

    /// <summary>Pays a price, as far as the wallet allows. What it has never held is left out.</summary>
    public static void RemoveResource(List<ResourceCapacity> resources)
    {
        foreach (var price in resources)
        {
            if (!Wallet.TryGetValue(price.Data.ID, out var held))
                continue;

            Set(price.Data.ID, Math.Max(0, held - price.Capacity));
            EventHolder<ResourceEvents.OnResourcesWereRemoved>.CallEvent(new(price.Data, price.Capacity));
        }

        _saveLoadSystem.Save();
    }

    public static void RemoveResource(ResourceData resource, int count)
    {
        if (!Wallet.TryGetValue(resource.ID, out var held))
            return;

        Set(resource.ID, Math.Max(0, held - count));
        _saveLoadSystem.Save();
        EventHolder<ResourceEvents.OnResourcesWereRemoved>.CallEvent(new(resource, count));
    }

    public static void RemoveAllResources() => RemoveResource(
    [
        .. from held in Wallet
           join resource in GameConfig.Instance.ResourceData.Resources on held.Key equals resource.ID
           select new ResourceCapacity(resource, held.Value, isPerkAffect: false),
    ]);

    /// <summary>Flights are noted in the main tree, which a save of the raid's tree doesn't write.</summary>
    internal static void SaveChangedFlights()
    {
        if (!_haveFlightsChanged)
            return;

        _haveFlightsChanged = false;
        _saveLoadSystem.Save();
    }

    private static void ChangeFlight(int id, int change)
    {
        InFlight[id] = Math.Max(0, InFlight.GetValueOrDefault(id) + change);
        _haveFlightsChanged = true;
    }

    private static void Set(int id, int count)
    {
        Wallet[id] = count;
        EventHolder<ResourceEvents.OnResourcesUpdated>.CallEvent(new(new ResourcesSaveData(id, count)));
    }
}

/// <summary>How much the player has now of a resource.</summary>
public sealed record ResourcesSaveData(int ID, int Count);
