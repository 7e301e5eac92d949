using Game.Events;

namespace Game.Entity;

/// <summary>Puts an arrow over its lootable when a task asks for one, until the lootable is broken.</summary>
public sealed class TaskArrowPointer : Component
{
    [Authored, FillsItself] private readonly LootableController _lootable = null!;
    [Authored] private readonly Transform _arrowPoint = null!;
    [Authored] private readonly TaskID _taskID = null!;

    private ArrowPointer? _arrowPointer;

    protected override void OnEnable()
    {
        _lootable.OnDestroyed += OnDestroyed;
        EventHolder<TaskEvents.OnTutorialArrow>.AddListener(OnTutorialArrow);
    }

    protected override void OnDisable()
    {
        _lootable.OnDestroyed -= OnDestroyed;
        EventHolder<TaskEvents.OnTutorialArrow>.RemoveListener(OnTutorialArrow);
    }

    private void OnTutorialArrow(TaskEvents.OnTutorialArrow e)
    {
        if (e.ID != _taskID || _arrowPointer is not null || GameConfig.Instance.Task.General.Arrow is not { } template)
            return;

        _arrowPointer = new FabricaMethod().GetObject(template);
        _arrowPointer.Activate();
        _arrowPointer.SetAt(_arrowPoint);
    }

    private void OnDestroyed() => _arrowPointer?.Deactivate();
}
