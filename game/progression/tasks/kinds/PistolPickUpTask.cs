/*
 * Progress comes from any pistol pickup event, or from a count by id.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>Take the pistol.</summary>
public sealed class PistolPickUpTask : BaseTask
{
    [Authored] private readonly TaskID _pistolID = null!;

    public override (Type Class, TaskID? ID)? Sender => (typeof(PistolPickUpTaskSender), _pistolID);

    protected override void Listen(Listeners listeners) => listeners.On<TaskEvents.Task.OnPistolPickedUp>(_ => AddProgress(1));

    /// <summary>
    /// With a target of 1, a pistol still there gives 0, a taken one 1.
    /// </summary>
    protected override void OnTaskChecked() => AddFound(TaskProgressTarget - CountRemaining(_pistolID));
}
