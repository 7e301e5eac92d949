/*
 * Start listens to the lootables that are still alive; each destruction then checks the whole list
 * again and reports once none is left standing.
 */
namespace Game.Entity;

/// <summary>Is met when all lootables of a list are broken or gone.</summary>
public sealed class LootablesMotionEvent : BaseMotionEvent
{
    [Authored] private readonly List<LootableController> _lootables = [];

    /// <summary>
    /// IsAlive is asked first, so IsDestroyed is read only from a lootable that still exists.
    /// </summary>
    private bool IsCompleted => _lootables.TrueForAll(static lootable => !lootable.IsAlive() || lootable.IsDestroyed);

    public override void Start()
    {
        foreach (var lootable in _lootables)
        {
            if (lootable.IsAlive())
                lootable.OnDestroyed += OnDestroyed;
        }

        // An empty list also ends here and counts as met at once.
        if (!_lootables.Exists(static lootable => lootable.IsAlive()))
            CallCompleteEvent();
    }

    public override void Complete()
    {
        foreach (var lootable in _lootables)
        {
            if (lootable.IsAlive())
                lootable.OnDestroyed -= OnDestroyed;
        }
    }

    private void OnDestroyed()
    {
        if (IsCompleted)
            CallCompleteEvent();
    }
}
