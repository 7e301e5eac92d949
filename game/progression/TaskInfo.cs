namespace Game.Entity;

/// <summary>What a task tells the player.</summary>
/// <param name="Description">Shown if there is no localised text.</param>
public readonly record struct TaskInfo(Sprite Icon, string Description, LocalizationTextSetter? LocalizationDescription = null)
{
    public LocalizationTextSetter GetTextSetter() =>
        LocalizationDescription is { LocalizationObject: not null } localised ? localised : new EmptyLocalizationTextSetter(Description);
}

/// <summary>How far a task has come.</summary>
public record struct TaskProgression(int TargetProgress)
{
    public int CurrentProgress { get; private set; }

    public readonly bool IsCompleted => CurrentProgress >= TargetProgress;

    /// <summary>Never beyond the target. A negative value takes progress back.</summary>
    public void AddProgress(int value) => CurrentProgress = Math.Min(TargetProgress, CurrentProgress + value);

    public void Complete() => CurrentProgress = TargetProgress;
}
