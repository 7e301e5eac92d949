namespace Game.Data;

/// <summary>A house that the shelter's people move into.</summary>
public sealed class ShelterLevelData : Asset
{
    [Authored]
    public Sprite Icon { get; private set; } = null!;

    [Authored]
    public TimeDuration BuildTime { get; private set; }

    [Authored]
    public List<ResourceCapacity> OpenResources { get; private set; } = [];

    /// <summary>How much of a resource it takes; an empty entry if none.</summary>
    public ResourceCapacity GetNeedResource(ResourceData resource) => OpenResources.FirstOrDefault(need => need.Data == resource);
}

/// <summary>All levels of the shelter. The first one stands from the start.</summary>
public sealed class ShelterLevelContainer : Asset
{
    [Authored] private readonly List<ShelterLevelData> _datas = [];
    [Authored] private readonly List<ResourceData> _shelterResources = [];

    /// <summary>The level at a place, or nothing past the end.</summary>
    public ShelterLevelData? GetLevelUpgrade(int index) => index < _datas.Count ? _datas[index] : null;

    public int GetLevelIndex(ShelterLevelData level) => _datas.IndexOf(level);

    /// <summary>Only the shelter needs it, and only raids bring it.</summary>
    public bool IsShelterResource(ResourceData resource) => _shelterResources.Contains(resource);
}
