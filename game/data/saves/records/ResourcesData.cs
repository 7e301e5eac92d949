namespace SaveLoadSystem;

[Serializable]
public sealed class ResourcesData
{
    /// <summary>A count of its own, neither gems nor a resource.</summary>
    public int Coins { get; set; }

    /// <summary>The wallet: how much the player has of each resource, by its id.</summary>
    public Dictionary<int, int> SaveResources { get; set; } = [];

    /// <summary>Units that are flying as pieces or icons, to the wallet or from it to a build site, by the resource's id.</summary>
    public Dictionary<int, int> InFlight { get; set; } = [];
}
