namespace Game.Entity;

public enum MotionEventType { Territory, Repair, Lootables }

/// <summary>What lets the motorbike ride on: one of three kinds of events.</summary>
[Authored]
public sealed class MotionRequirment
{
    private BaseMotionEvent? _currentMotionEvent;

    public event Action? OnMotionEventCompleted;

    public MotionEventType Type { get; init; }

    public TerritoryMotionEvent? Territory { get; init; }

    public RepairMotionEvent? Repair { get; init; }

    public LootablesMotionEvent? Lootables { get; init; }

    /// <summary>Waits for the event. If it has happened already, it counts at once.</summary>
    public void Start()
    {
        _currentMotionEvent = Type switch
        {
            MotionEventType.Lootables => Lootables,
            MotionEventType.Repair => Repair,
            _ => Territory,
        };

        if (_currentMotionEvent is null)
            return;

        _currentMotionEvent.OnComplete += CallMotionEventCompletedEvent;
        _currentMotionEvent.Start();
    }

    public void Complete()
    {
        if (_currentMotionEvent is null)
            return;

        _currentMotionEvent.Complete();
        _currentMotionEvent.OnComplete -= CallMotionEventCompletedEvent;
        _currentMotionEvent = null;
    }

    public void CallMotionEventCompletedEvent() => OnMotionEventCompleted?.Invoke();
}
