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
