namespace Game.Entity;

public enum ActivatorType
{
    /// <summary>The last preset whose task has been reached decides.</summary>
    Activation,

    /// <summary>The object has the group's state while one of its tasks is current, and the opposite state otherwise.</summary>
    ActivationOnlyGroup,
}

/// <summary>The state of an object from a task on. Content files write [true, "build_turret_1"].</summary>
public readonly record struct ActivatorPreset(bool IsActive, BaseTask Task);

public readonly record struct ActivatorGroupPreset(bool IsActive, List<BaseTask> Tasks);

/// <summary>
/// Switches its object on and off as the list of tasks advances, and goes on listening while it is off. It is created
/// before all other components, so a place that is still closed neither shows nor comes to life.
/// </summary>
[Priority(-30)]
public sealed class TaskProgressActivator : Component
{
    [Authored] private readonly ActivatorType _activatorType;
    [Authored] private readonly List<ActivatorPreset> _actionPresets = [];
    [Authored] private readonly ActivatorGroupPreset? _actionGroupPreset;

    [Inject] private readonly TaskController _taskController = null!;

    protected override void OnCreate()
    {
        _taskController.OnTaskIndexUpdate += Apply;
        Apply();
    }

    protected override void OnDestroy() => _taskController.OnTaskIndexUpdate -= Apply;

    private void Apply()
    {
        if (GetState(_taskController.CurrentTaskIndex) is not { } isActive || isActive == Object.IsSwitchedOn)
            return;

        // A collider tells its bounds only while it is on.
        RescanWays();
        Object.SetActive(isActive);
        RescanWays();
    }

    /// <summary>Null while no preset has been reached. A task that is not listed counts as reached.</summary>
    private bool? GetState(int current)
    {
        if (_activatorType == ActivatorType.ActivationOnlyGroup)
            return _actionGroupPreset is { } group ? group.Tasks.Exists(task => _taskController.GetTaskIndex(task) == current) == group.IsActive : null;

        var reached = _actionPresets.FindLastIndex(preset => _taskController.GetTaskIndex(preset.Task) <= current);
        return reached >= 0 ? _actionPresets[reached].IsActive : null;
    }

    /// <summary>Has the navigation look again at the ground under the object's solid parts.</summary>
    private void RescanWays()
    {
        var colliders = new List<Collider>();
        Object.GetAllInChildren(colliders);

        foreach (var solid in colliders.Where(collider => collider is { IsRunning: true, IsTrigger: false }))
            AIHandler.Rescan(solid.Bounds);
    }
}
