using Game.Events;

namespace Game.Entity;

/// <summary>Train a companion to the level that is the task's target.</summary>
public sealed class UpgradeNPCTask : BaseNPCTask
{
    protected override void Listen(Listeners listeners) => listeners.On<NPCEvents.OnUpgrade>(e => AddProgressFor(e.ID));

    protected override void OnTaskChecked() => EventHolder<NPCEvents.OnUpgradeCheck>.CallEvent(new(targetNPC.ID, AddFound));
}
