namespace Game.UI;

/// <summary>How much of each resource a task still needs, as far as there are icons; a tick where nothing is missing.</summary>
public sealed class ResourceAdditionalInf : BaseAdditionalInf
{
    [Authored, FillsItself] private readonly List<ResourceInfIcon> _resourceIcons = [];

    public void Init(IReadOnlyList<ResourceCapacity> resources)
    {
        for (var i = 0; i < _resourceIcons.Count; i++)
        {
            _resourceIcons[i].Object.SetActive(i < resources.Count);

            if (i >= resources.Count)
                continue;

            if (resources[i].Capacity < 1)
                _resourceIcons[i].InitializeComplete(resources[i].Data);
            else
                _resourceIcons[i].InitializeUpdate(resources[i].Data, resources[i].Capacity);
        }
    }
}
