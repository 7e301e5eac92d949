using Game.Events;

namespace Game.Shelter;

/// <summary>Answers a search for a resource that only raids bring, by showing where raids begin.</summary>
public sealed class ShelterResourceSource : Component
{
    [Authored] private readonly List<ResourceData> _resources = [];
    [Authored] private readonly TaskID _raidPad = null!;

    private Listeners _listeners = null!;

    protected override void OnCreate() => _listeners = new Listeners().On<LootableEvents.OnLootableSearch>(
        search => _resources.Contains(search.Resource),
        _ => EventHolder<TaskEvents.Observe.OnCameraTargetRequest>.CallEvent(new(_raidPad)));

    protected override void OnEnable() => _listeners.Add();

    protected override void OnDisable() => _listeners.Remove();
}
