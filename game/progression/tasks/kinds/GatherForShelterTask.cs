using Game.Events;
using Game.Shelter;

namespace Game.Entity;

/// <summary>
/// Gather in a raid what the shelter's next level still lacks, as long as there is any of it about. Skipped if nothing is missing.
/// </summary>
public sealed class GatherForShelterTask : BasePriceTask, ISkippableTask
{
    /// <summary>What the place has to offer.</summary>
    [Authored] private readonly List<ResourceData> _resources = [];
    [Authored] private readonly ShelterLevelContainer _shelterLevels = null!;

    protected override bool IsPaid => false;

    private ShelterLevelData? NextLevel => _shelterLevels.GetLevelUpgrade(ShelterSaveHandler.GetCurrentLevelIndex() + 1);

    private IEnumerable<ResourceCapacity> Lacking => ShelterSaveHandler.GetLeftResources(NextLevel?.OpenResources ?? [])
        .Where(left => _resources.Contains(left.Data) && !ResourcesSaveHandler.IsResourceEnough(left));

    public bool IsAvailable() => Lacking.Any();

    public override void OnTaskInitialize()
    {
        if (NextLevel is { } level)
            TaskInfo = TaskInfo with { Icon = level.Icon };
    }

    protected override IReadOnlyList<ResourceCapacity> GetPrice() => [.. Lacking.Where(left => ResourcesHandler.IsAbout(left.Data))];

    protected override void Listen(Listeners listeners) =>
        base.Listen(listeners.On<ResourceEvents.OnResourcesWereAdded>(_ => CompleteIfGathered()));

    protected override void OnTaskChecked() => CompleteIfGathered();

    private void CompleteIfGathered()
    {
        if (IsShown && GetPrice().Count == 0)
            AddProgress(1);
    }
}
