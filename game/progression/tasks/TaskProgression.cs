namespace Game.Entity;

/// <summary>How far a task has come.</summary>
public record struct TaskProgression(int TargetProgress)
{
    public int CurrentProgress { get; private set; }

    public readonly bool IsCompleted => CurrentProgress >= TargetProgress;

    /// <summary>Never beyond the target. A negative value takes progress back.</summary>
    public void AddProgress(int value) => CurrentProgress = Math.Min(TargetProgress, CurrentProgress + value);

    public void Complete() => CurrentProgress = TargetProgress;
}
