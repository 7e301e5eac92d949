/*
 * Each enabled instance hears every highlight event, since the event is shared, and lets its
 * TargetFlash play only if its own list holds the task's id.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>Pulses when the camera shows the target of one of its tasks.</summary>
public sealed class TaskHighlightable : Component
{
    [Authored] private readonly List<TaskID> _taskID = [];
    [Authored, FillsItself] private readonly Highlight _highlightEffect = null!;

    private TargetFlash _flash = null!;

    /// <summary>
    /// The constructor of TargetFlash switches the highlight off, so this also clears a glow that
    /// was left on in the scene.
    /// </summary>
    protected override void OnCreate() => _flash = new TargetFlash(_highlightEffect);

    protected override void OnEnable() => EventHolder<TaskEvents.Observe.OnTaskTargetHighlight>.AddListener(OnTaskTargetHighlight);

    protected override void OnDisable() => EventHolder<TaskEvents.Observe.OnTaskTargetHighlight>.RemoveListener(OnTaskTargetHighlight);

    private void OnTaskTargetHighlight(TaskEvents.Observe.OnTaskTargetHighlight e)
    {
        if (_taskID.Contains(e.TaskID))
            _flash.Play();
    }
}
