namespace Game;

/// <summary>Saves the place in a raid's list of tasks, apart from the place in the list at home.</summary>
public sealed class RaidTaskSaveHandler : TaskSaveHandler
{
    public override int TaskIndex
    {
        get => Saved.RaidTaskIndex;
        protected set => Saved.RaidTaskIndex = value;
    }

    public override int TaskProgress
    {
        get => Saved.RaidTaskProgress;
        protected set => Saved.RaidTaskProgress = value;
    }

    public override void ClearProgress()
    {
        TaskIndex = 0;
        SaveProgress(0);
    }
}
