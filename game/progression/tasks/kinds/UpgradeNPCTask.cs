using Game.Events;

namespace Game.Entity;

/// <summary>Train a companion to the level that is the task's target.</summary>
public sealed class UpgradeNPCTask : BaseNPCTask
{
    protected override void Listen(Listeners listeners) => base.Listen(listeners
        .On<NPCEvents.OnTrainingUpdate>(e => e.ID == targetNPC.ID, _ => ShowNeeds())
        .On<NPCEvents.OnUpgrade>(e => e.ID == targetNPC.ID, _ => OnUpgraded()));
}
