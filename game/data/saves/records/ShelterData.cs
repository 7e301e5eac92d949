namespace SaveLoadSystem;

[Serializable]
public sealed class ShelterData
{
    public int Level { get; set; }

    /// <summary>What has been paid towards the next level.</summary>
    public List<SaveResourceCapacity> spendResources { get; set; } = [];

    /// <summary>Left of the running build; 0 if nothing is being built.</summary>
    public double timerDuration_Seconds { get; set; }

    /// <summary>When those seconds were right; year 1 if never.</summary>
    public DateTime SavedLastTime { get; set; }

    /// <summary>The build is done and waits to be claimed.</summary>
    public bool isCompletedUpdate { get; set; }

    [Serializable]
    public sealed class SaveResourceCapacity(int resourceID, int count)
    {
        public int resourceID { get; set; } = resourceID;

        public int count { get; set; } = count;
    }
}
