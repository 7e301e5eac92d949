namespace Game.Data;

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
