using Game.Events;

namespace Game.Entity;

/// <summary>
/// Puts an arrow over its lootable when a task asks for one, until the lootable is broken. An arrow of the tutorial goes
/// as soon as any lootable with its id is broken.
/// </summary>
public sealed class TaskArrowPointer : Component
{
    [Authored, FillsItself] private readonly LootableController _lootable = null!;
    [Authored] private readonly Transform _arrowPoint = null!;
    [Authored] private readonly TaskID _taskID = null!;

    private ArrowPointer? _arrowPointer;
    private Listeners _listeners = null!;

    protected override void OnCreate() => _listeners = new Listeners()
        .On<TaskEvents.OnTutorialArrow>(e => e.ID == _taskID, _ => ShowArrow())
        .On<TaskEvents.Task.OnLootableDestroyed>(e => e.TaskID == _taskID, _ => HideArrow());

    protected override void OnEnable()
    {
        _lootable.OnDestroyed += HideArrow;
        _listeners.Add();
    }

    protected override void OnDisable()
    {
        _lootable.OnDestroyed -= HideArrow;
        _listeners.Remove();
    }

    private void ShowArrow()
    {
        if (_arrowPointer is not null)
            return;

        _arrowPointer = new FabricaMethod().GetObject(GameConfig.Instance.Task.General.Arrow);
        _arrowPointer.Activate();
        _arrowPointer.SetAt(_arrowPoint);
    }

    private void HideArrow() => _arrowPointer?.Deactivate();
}
