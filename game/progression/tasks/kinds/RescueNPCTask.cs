using Game.Events;

namespace Game.Entity;

/// <summary>Rescue a companion.</summary>
public sealed class RescueNPCTask : BaseNPCTask
{
    protected override void Listen(Listeners listeners) => listeners.On<NPCEvents.OnRescue>(e => AddProgressFor(e.ID));

    protected override void OnTaskChecked() => EventHolder<NPCEvents.OnRescueCheck>.CallEvent(new(targetNPC.ID, AddFound));
}
