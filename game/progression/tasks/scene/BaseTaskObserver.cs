using Game.Events;

namespace Game.Entity;

/// <summary>Stands at the target of a task: the arrows end here, and the camera flies here.</summary>
public abstract class BaseTaskObserver : Component
{
    [Authored] private readonly TaskID _taskID = null!;

    /// <summary>Pulses when the camera arrives.</summary>
    [Authored] private readonly Highlight? _highlightEffect;

    [Inject] private readonly SoundHandler _soundHandler = null!;

    private Listeners _listeners = null!;
    private TargetFlash? _flash;

    public TaskID TaskID => _taskID;

    /// <summary>Where the camera and the arrows go now. Null when nothing is left to show.</summary>
    public abstract Transform? Target { get; }

    protected override void OnCreate()
    {
        _flash = _highlightEffect is null ? null : new TargetFlash(_highlightEffect);

        _listeners = new Listeners()
            .On<TaskEvents.Observe.OnCameraTargetRequest>(e => CameraTargetRequest(e.TaskID))
            .On<TaskEvents.WayPoint.OnLoopTargetRequest>(e => LoopTargetRequest(e.TaskID))
            .On<TaskEvents.Observe.OnTaskTargetHighlight>(e => Highlight(e.TaskID));
    }

    protected override void OnEnable() => _listeners.Add();

    protected override void OnDisable() => _listeners.Remove();

    private void CameraTargetRequest(TaskID id)
    {
        if (id != _taskID || Target is not { } target)
            return;

        EventHolder<TaskEvents.Observe.OnTaskObserveStart>.CallEvent(new());
        EventHolder<TaskEvents.Observe.OnCameraTargetFocus>.CallEvent(new(target));
    }

    private void LoopTargetRequest(TaskID id)
    {
        if (id == _taskID && Target is { } target)
            EventHolder<TaskEvents.WayPoint.OnStartLoop>.CallEvent(new(target));
    }

    private void Highlight(TaskID id)
    {
        if (id != _taskID || _flash is null)
            return;

        _soundHandler.PlayHighlight();
        _flash.Play();
    }
}

/// <summary>The target is the observer's own object.</summary>
public sealed class TaskObserver : BaseTaskObserver
{
    public override Transform Target => Transform;
}
