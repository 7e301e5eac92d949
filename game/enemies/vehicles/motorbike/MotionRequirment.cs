/*
 * Decides when a waiting motorbike may go on. MotionRequirment picks one event by its Type,
 * listens to it and passes its completion on as OnMotionEventCompleted. The events in turn listen
 * to a territory, a repairable or a list of lootables, and check at the start whether there is
 * anything left to wait for. Start comes first, and Complete must follow to take the subscriptions
 * back.
 */
namespace Game.Entity;

public enum MotionEventType { Territory, Repair, Lootables }

/// <summary>What lets the motorbike ride on: one of three kinds of events.</summary>
[Authored]
public sealed class MotionRequirment
{
    /// <summary>
    /// Set only between Start and Complete, so it also tells whether there is something to clean
    /// up.
    /// </summary>
    private BaseMotionEvent? _currentMotionEvent;

    public event Action? OnMotionEventCompleted;

    public MotionEventType Type { get; init; }

    public TerritoryMotionEvent? Territory { get; init; }

    public RepairMotionEvent? Repair { get; init; }

    public LootablesMotionEvent? Lootables { get; init; }

    /// <summary>Waits for the event. If it has happened already, it counts at once.</summary>
    public void Start()
    {
        // Any type other than the two named here falls to Territory.
        _currentMotionEvent = Type switch
        {
            MotionEventType.Lootables => Lootables,
            MotionEventType.Repair => Repair,
            _ => Territory,
        };

        // With nothing authored for the chosen type, no wait begins and no completion is reported.
        if (_currentMotionEvent is null)
            return;

        // Subscribed before the start, because an event may complete within its own Start and
        // would otherwise go unheard.
        _currentMotionEvent.OnComplete += CallMotionEventCompletedEvent;
        _currentMotionEvent.Start();
    }

    public void Complete()
    {
        // Makes a second call, or one without a start, harmless.
        if (_currentMotionEvent is null)
            return;

        _currentMotionEvent.Complete();
        _currentMotionEvent.OnComplete -= CallMotionEventCompletedEvent;
        _currentMotionEvent = null;
    }

    public void CallMotionEventCompletedEvent() => OnMotionEventCompleted?.Invoke();
}

/// <summary>
/// Start may raise OnComplete at once. Complete only takes back what Start subscribed to and
/// doesn't raise it.
/// </summary>
public abstract class BaseMotionEvent
{
    public event Action? OnComplete;

    public abstract void Start();

    public abstract void Complete();

    public void CallCompleteEvent() => OnComplete?.Invoke();
}

/// <summary>A territory has been freed.</summary>
public sealed class TerritoryMotionEvent : BaseMotionEvent
{
    [Authored] private readonly TerritoryContainer _container = null!;
    [Authored] private readonly Territory _territory = null!;

    public override void Start()
    {
        // Subscribed before the check, so that a listener that calls Complete from within the
        // completion leaves no subscription behind.
        _territory.OnCaptured += CallCompleteEvent;

        // Territories before the saved index are free already. With 2 saved, territory 1 counts at
        // once and territory 2 is waited for, as is one missing from the container.
        if (_container.TryGetIndexBy(_territory, out var index) && index < TerritorySaveHandler.TerritoryIndex)
            CallCompleteEvent();
    }

    public override void Complete() => _territory.OnCaptured -= CallCompleteEvent;
}

/// <summary>Something has been repaired, or there is nothing to repair.</summary>
public sealed class RepairMotionEvent : BaseMotionEvent
{
    [Authored] private readonly RepairableController? _repairable;

    public override void Start()
    {
        if (_repairable.IsAlive())
            _repairable.OnRepaired += CallCompleteEvent;
        else
            CallCompleteEvent();
    }

    public override void Complete()
    {
        // A repairable that has gone in the meantime has nothing left to unsubscribe from.
        if (_repairable.IsAlive())
            _repairable.OnRepaired -= CallCompleteEvent;
    }
}

/// <summary>Everything on a list has been broken, or is gone when its turn comes.</summary>
public sealed class LootablesMotionEvent : BaseMotionEvent
{
    [Authored] private readonly List<LootableController> _lootables = [];

    /// <summary>
    /// A lootable that is gone counts like a broken one. Of three with one gone, breaking the
    /// second isn't enough, but breaking the third is.
    /// </summary>
    private bool IsCompleted => _lootables.TrueForAll(static lootable => !lootable.IsAlive() || lootable.IsDestroyed);

    public override void Start()
    {
        foreach (var lootable in _lootables)
        {
            if (lootable.IsAlive())
                lootable.OnDestroyed += OnDestroyed;
        }

        // An empty list, or one whose lootables are all gone, would never raise OnDestroyed, so it
        // completes here.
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
