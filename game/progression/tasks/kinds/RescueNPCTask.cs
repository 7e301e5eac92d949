/*
 * Progress comes from the rescue event of this one companion, or from a check by its id that
 * answers through AddFound.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>Rescue a companion.</summary>
public sealed class RescueNPCTask : BaseNPCTask
{
    protected override void Listen(Listeners listeners) => base.Listen(listeners
        .On<NPCEvents.OnRescue>(e => e.ID == targetNPC.ID, _ => AddProgress(1)));

    protected override void OnTaskChecked() => EventHolder<NPCEvents.OnRescueCheck>.CallEvent(new(targetNPC.ID, AddFound));
}
