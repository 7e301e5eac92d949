using Game.Events;

namespace Game.Entity;

/// <summary>Tells the tutorial that a thing of the kind it waits for has been broken.</summary>
public sealed class ConcreteLootableDestructSedner : Component
{
    [Authored, FillsItself] private readonly LootableController _lootable = null!;
    [Authored] private readonly TaskID _taskID = null!;

    protected override void OnEnable() => _lootable.OnDestroyed += Report;

    protected override void OnDisable() => _lootable.OnDestroyed -= Report;

    private void Report() => EventHolder<TaskEvents.Task.OnLootableDestroyed>.CallEvent(new(_taskID));
}
