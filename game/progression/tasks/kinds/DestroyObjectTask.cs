/*
 * Counts broken objects of one id, from events as they break and from the number left when the
 * task is checked.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>Break the lootables whose <see cref="LootableDestractSender"/> has a certain id.</summary>
public sealed class DestroyObjectTask : BaseToolTask
{
    [Authored] private readonly TaskID ObjToDestroyID = null!;
    [Authored] private readonly LootableData? _lootable;

    public override (Type Class, TaskID? ID)? Sender => (typeof(LootableDestractSender), ObjToDestroyID);

    protected override int? RequiredToolLevel => _lootable?.Level;

    protected override void Listen(Listeners listeners) =>
        base.Listen(listeners.On<TaskEvents.Task.OnObjectDestroyed>(e => e.ID == ObjToDestroyID, _ => AddProgress(1)));

    /// <summary>
    /// With a target of 5 and 2 objects left, 3 are found, so the target has to match the number
    /// placed.
    /// </summary>
    protected override void OnTaskChecked() => AddFound(TaskProgressTarget - CountRemaining(ObjToDestroyID));
}
