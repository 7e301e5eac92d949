namespace Game;

/// <summary>
/// How far one resource of a price is paid. What leaves the wallet is on its way for a while before it arrives,
/// so both are counted. Neither count is limited here: callers check before they add.
/// </summary>
public sealed class ResourcePayProgression(ResourceData resource, int targetProgress, int currentProgress, int awaitProgress)
{
    public ResourceData Resource { get; } = resource;

    public int TargetProgress { get; } = targetProgress;

    /// <summary>What has arrived.</summary>
    public int CurrentProgress { get; private set; } = currentProgress;

    /// <summary>What the wallet has given, arrived or not.</summary>
    public int AwaitProgress { get; private set; } = awaitProgress;

    public int ProgressionLeft => TargetProgress - CurrentProgress;

    public int AwaitPriceLeft => TargetProgress - AwaitProgress;

    public bool IsCompleted => CurrentProgress >= TargetProgress;

    public void AddProgression(int toAdd) => CurrentProgress += toAdd;

    public void AddAwaitProgression(int toAdd) => AwaitProgress += toAdd;
}
