using Game.Events;

namespace Game.Entity;

/// <summary>Take the bundles whose <see cref="ResourcePickUpTaskSender"/> has a certain id.</summary>
public sealed class ResourcePickUpTask : BaseToolTask
{
    [Authored] private readonly TaskID _pistolID = null!;
    [Authored] private readonly ToolData? _tool;

    public override (Type Class, TaskID? ID)? Sender => (typeof(ResourcePickUpTaskSender), _pistolID);

    protected override int? RequiredToolLevel => _tool?.Level;

    protected override void Listen(Listeners listeners) => base.Listen(listeners.On<TaskEvents.Task.OnResourcePickedUp>(OnResourcePickedUp));

    protected override void OnTaskChecked() => AddFound(TaskProgressTarget - CountRemaining(_pistolID));

    private void OnResourcePickedUp(TaskEvents.Task.OnResourcePickedUp e)
    {
        if (e.ID != _pistolID)
            return;

        AddProgress(1);

        // The arrows move to the next bundle a frame later, when this one counts as taken.
        GameStatics.World.Tweens.Call(0, PointWayIfForced);
    }
}
