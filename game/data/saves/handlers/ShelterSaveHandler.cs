namespace Game.Shelter;

/// <summary>Remembers how far the shelter has come: its level, what is paid towards the next one, and how long that still takes.</summary>
public static class ShelterSaveHandler
{
    private static ISaveLoadSystem _saveLoadSystem = NoSaveStore.Instance;

    private static ShelterData Shelter => _saveLoadSystem.Data.Shelter;

    public static void Initialize(ISaveLoadSystem saveLoadSystem) => _saveLoadSystem = saveLoadSystem;

    public static int GetCurrentLevelIndex() => Shelter.Level;

    public static void NextLevel()
    {
        Shelter.Level++;
        _saveLoadSystem.Save();
    }

    public static bool IsBuildingNow() => Shelter.timerDuration_Seconds > 0;

    public static bool IsCompleteBuilding() => Shelter.isCompletedUpdate;

    /// <summary>What is paid so far. A resource that the game no longer has is left out.</summary>
    public static List<ResourceCapacity> GetSpendResources()
    {
        var spent = new List<ResourceCapacity>();

        foreach (var paid in Shelter.spendResources)
        {
            if (GameConfig.Instance.ResourceData.TryGetResourceBy(paid.resourceID, out var resource))
                spent.Add(new ResourceCapacity(resource, paid.count, isPerkAffect: true));
        }

        return spent;
    }

    public static int GetLeftResource(int needResource, ResourceData resource) => needResource - GetSpendResource(resource);

    /// <summary>What is still to be paid of a price, without what is paid in full.</summary>
    public static List<ResourceCapacity> GetLeftResources(List<ResourceCapacity> needResources) => [.. needResources
        .Select(need => new ResourceCapacity(need.Data, GetLeftResource(need.Capacity, need.Data), isPerkAffect: true))
        .Where(left => left.Capacity > 0)];

    /// <summary>The price is paid. What the player has in his wallet doesn't matter.</summary>
    public static bool IsResourceEnough(List<ResourceCapacity> openResources) => GetLeftResources(openResources).Count == 0;

    /// <summary>Doesn't save: the save of the wallet that the units come from writes both.</summary>
    public static void AddResource(ResourceData resource, int count)
    {
        var sum = GetSpendResource(resource) + count;
        Shelter.spendResources.RemoveAll(paid => paid.resourceID == resource.ID);
        Shelter.spendResources.Add(new ShelterData.SaveResourceCapacity(resource.ID, sum));
    }

    /// <param name="timeSpan">Left of the running build.</param>
    public static void SaveTime(TimeSpan timeSpan)
    {
        (Shelter.timerDuration_Seconds, Shelter.SavedLastTime) = (timeSpan.TotalSeconds, GameStatics.Now);
        _saveLoadSystem.Save();
    }

    /// <summary>Of the running build, by now.</summary>
    public static TimeDuration GetLeftTime() => new(CountdownClock.SecondsLeft((int)Shelter.timerDuration_Seconds, Shelter.SavedLastTime));

    public static void CompleteBuilding()
    {
        Shelter.isCompletedUpdate = true;
        _saveLoadSystem.Save();
    }

    /// <summary>Clears the payments and the timer. Is saved together with <see cref="NextLevel"/>, so that no restart finds the price gone and no house.</summary>
    public static void ClaimBuilding()
    {
        Shelter.spendResources.Clear();
        Shelter.isCompletedUpdate = false;
        (Shelter.timerDuration_Seconds, Shelter.SavedLastTime) = (0, GameStatics.Now);
    }

    private static int GetSpendResource(ResourceData resource) => Shelter.spendResources.Find(paid => paid.resourceID == resource.ID)?.count ?? 0;
}
