using Game.Events;
using Game.Shelter;

namespace Game.Entity;

/// <summary>Take the raid's box with what the shelter needs. Skipped when the shelter needs nothing that only raids bring.</summary>
public sealed class RaidResourcePickUpTaskl : BaseTask, ISkippableTask
{
    [Authored] private readonly TaskID _resourceID = null!;
    [Authored] private readonly ShelterLevelContainer _shelterLevels = null!;

    public override (Type Class, TaskID? ID)? Sender => (typeof(ResourcePickUpTaskSender), _resourceID);

    /// <summary>
    /// The last special resource that the shelter's next level has not been given in full. Unlike the box, this ignores the
    /// wallet: a player who holds it already sees the task as done.
    /// </summary>
    private ResourceData? ShelterResource => _shelterLevels.GetLevelUpgrade(ShelterSaveHandler.GetCurrentLevelIndex() + 1) is { } next
        ? ShelterSaveHandler.GetLeftResources(next.OpenResources).Select(left => left.Data).LastOrDefault(_shelterLevels.IsShelterResource)
        : null;

    public bool IsAvailable() => ShelterResource is not null;

    public override void OnTaskInitialize()
    {
        if (ShelterResource is { } resource)
            TaskInfo = TaskInfo with { Icon = resource.Icon };
    }

    protected override void Listen(Listeners listeners) =>
        listeners.On<TaskEvents.Task.OnResourcePickedUp>(e => e.ID == _resourceID, _ => AddProgress(1));

    protected override void OnTaskChecked() => AddFound(TaskProgressTarget - CountRemaining(_resourceID));
}
