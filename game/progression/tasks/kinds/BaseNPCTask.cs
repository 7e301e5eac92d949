namespace Game.Entity;

/// <summary>A task about a companion. Skipped while the remote configuration switches companions off.</summary>
public abstract class BaseNPCTask : BaseTask, ISkippableTask
{
    [Authored] protected readonly NPCData targetNPC = null!;

    public bool IsAvailable() => Vantrel.remoteConfig.IsNPCAvailable;

    /// <summary>Counts one if the event was about this task's companion.</summary>
    protected void AddProgressFor(int npcID)
    {
        if (npcID == targetNPC.ID)
            AddProgress(1);
    }
}
