using Game.Events;

namespace Game.Entity;

/// <summary>
/// A task about a companion. His rescue costs nothing and brings him to his first level; the others are paid for.
/// Skipped while the remote configuration switches companions off.
/// </summary>
public abstract class BaseNPCTask : BaseUpgradeTask, ISkippableTask
{
    [Authored] protected readonly NPCData targetNPC = null!;

    protected override int Level
    {
        get
        {
            var level = 0;
            EventHolder<NPCEvents.OnUpgradeCheck>.CallEvent(new(targetNPC.ID, found => level = found));
            return level;
        }
    }

    protected override UpgradeProgressType Progression
    {
        get
        {
            var progression = UpgradeProgressType.Await;
            EventHolder<NPCEvents.OnTrainingCheck>.CallEvent(new(targetNPC.ID, found => progression = found));
            return progression;
        }
    }

    public bool IsAvailable() => Vantrel.remoteConfig.IsNPCAvailable;

    protected override IReadOnlyList<ResourceCapacity> GetPrice() => targetNPC.Upgrades.ElementAtOrDefault(Level)?.Resources ?? [];
}
