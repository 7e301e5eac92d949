/*
 * Tracks which of its lootables still stand, and tells the tasks and its own subscribers as they
 * are broken. The figures are worked out from the list at each request, so there is no counter to
 * keep in step.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>Ground that has to be cleared of some lootables before anything can be built on it.</summary>
public sealed class CleanableZone : Component
{
    [Authored] private readonly TaskID _taskID = null!;
    [Authored] private readonly List<LootableController> _lootables = [];

    /// <summary>The last lootable has just been broken.</summary>
    public event Action? OnZoneCleaned;

    public int ProgressLeft => Standing.Count();

    public int CleaningZoneProgress => _lootables.Count - ProgressLeft;

    /// <summary>
    /// An empty list counts as clean from the start.
    /// </summary>
    public bool IsZoneClean => ProgressLeft <= 0;

    /// <summary>The share that still stands, in whole per cent.</summary>
    public int GetPercentage => _lootables.Count == 0 ? 0 : ProgressLeft * 100 / _lootables.Count;

    /// <summary>
    /// A lootable has to pass both tests to count as standing. If 2 of 5 fail either one,
    /// ProgressLeft is 3 and CleaningZoneProgress is 2.
    /// </summary>
    private IEnumerable<LootableController> Standing => _lootables.Where(static lootable => lootable.IsAlive() && !lootable.IsDestroyed);

    /// <summary>
    /// Null when nothing is left standing.
    /// </summary>
    public LootableController? NearestLeftToPosition(Vector3 worldPosition) =>
        Standing.MinBy(lootable => (lootable.Transform.Position - worldPosition).Flat().Length());

    protected override void OnEnable()
    {
        _lootables.ForEach(lootable => lootable.OnDestroyed += OnLootableDestroyed);
        EventHolder<TaskEvents.Task.OnLootalbeCleaningRequest>.AddListener(OnCleaningRequest);
    }

    protected override void OnDisable()
    {
        _lootables.ForEach(lootable => lootable.OnDestroyed -= OnLootableDestroyed);
        EventHolder<TaskEvents.Task.OnLootalbeCleaningRequest>.RemoveListener(OnCleaningRequest);
    }

    private void OnLootableDestroyed()
    {
        EventHolder<TaskEvents.Task.OnLootableCleaned>.CallEvent(new(_taskID));

        // This relies on the lootable counting as destroyed before it raises its event; otherwise
        // the last one would still be found standing here.
        if (!IsZoneClean)
            return;

        OnZoneCleaned?.Invoke();
        // Subscribers are dropped after the call, so they needn't remove themselves.
        OnZoneCleaned = null;
    }

    private void OnCleaningRequest(TaskEvents.Task.OnLootalbeCleaningRequest request)
    {
        if (request.ID == _taskID)
            request.AddProgress(CleaningZoneProgress);
    }
}
