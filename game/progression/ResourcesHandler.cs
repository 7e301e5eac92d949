namespace Game.Core;

/// <summary>Knows where resources can be found.</summary>
public sealed class ResourcesHandler : Component
{
    private readonly List<LootableController> _lootables = [];
    private readonly List<ResourcePickUpController> _pickUps = [];

    public void Add(LootableController lootable) => _lootables.Add(lootable);

    public void Add(ResourcePickUpController pickUpResource) => _pickUps.Add(pickUpResource);
}
