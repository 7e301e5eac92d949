/*
 * Ties one lootable to one task for as long as the component is enabled. A progress check adds one
 * while the lootable is unbroken, and its OnDestroyed event is passed on as OnObjectDestroyed with
 * the same task ID.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>Counts for the task of breaking certain things: those that still stand, and the one that has just fallen.</summary>
public sealed class LootableDestractSender : Component, ITaskSender
{
    [Authored, FillsItself] private readonly LootableController _lootable = null!;
    [Authored] private readonly TaskID _objID = null!;

    TaskID ITaskSender.TaskID => _objID;

    protected override void OnEnable()
    {
        _lootable.OnDestroyed += Report;
        EventHolder<TaskEvents.Progression.OnProgressCheck>.AddListener(OnProgressCheck);
    }

    protected override void OnDisable()
    {
        _lootable.OnDestroyed -= Report;
        EventHolder<TaskEvents.Progression.OnProgressCheck>.RemoveListener(OnProgressCheck);
    }

    private void Report() => EventHolder<TaskEvents.Task.OnObjectDestroyed>.CallEvent(new(_objID));

    private void OnProgressCheck(TaskEvents.Progression.OnProgressCheck check)
    {
        // Checks for other tasks arrive here too, so the ID is compared first. A broken lootable
        // adds nothing.
        if (check.TaskID == _objID && !_lootable.IsDestroyed)
            check.ProgressCallback.AddProgress();
    }
}
