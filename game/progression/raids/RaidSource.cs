using Game.Events;

namespace Game.Core;

/// <summary>The pad from which raids start, as a source of all that they bring.</summary>
public sealed class RaidSource : Component
{
    [Authored] private readonly List<ResourceData> _resources = [];
    [Authored] private readonly TaskID _taskID = null!;

    [Inject] private readonly ResourcesHandler _resourcesHandler = null!;

    /// <summary>The pad is open, and the raids from here bring the resource.</summary>
    public bool Brings(ResourceData resource) => IsRunning && _resources.Contains(resource);

    /// <summary>Lets it pulse while the camera shows it.</summary>
    public void Observe() => EventHolder<TaskEvents.Observe.OnTaskTargetHighlight>.CallEvent(new(_taskID));

    protected override void OnCreate() => _resourcesHandler.Add(this);
}
