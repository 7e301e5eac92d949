using Game.Events;

namespace Game.Entity;

/// <summary>A state of a station. It hears the zone, and the bus through <see cref="Hear"/>, only while it is current.</summary>
public abstract class StationState<T>(T model) : BaseSimplifyState where T : StationModel
{
    private Listeners? _listeners;

    protected T Model { get; } = model;

    public override void Enter()
    {
        Model.OnTriggerEnter += OnTriggerEnter;
        Model.OnTriggerExit += OnTriggerExit;
        Model.OnBlockInteractions += OnBlock;
        Model.OnUnblockInteractions += OnUnblock;
        (_listeners ??= Hear(new Listeners())).Add();
    }

    public override void Exit()
    {
        Model.OnTriggerEnter -= OnTriggerEnter;
        Model.OnTriggerExit -= OnTriggerExit;
        Model.OnBlockInteractions -= OnBlock;
        Model.OnUnblockInteractions -= OnUnblock;
        _listeners?.Remove();
    }

    protected static void Raise<TEvent>() where TEvent : class, new() => EventHolder<TEvent>.CallEvent(new());

    /// <summary>Names the bus events that this state reacts to.</summary>
    protected virtual Listeners Hear(Listeners listeners) => listeners;

    protected virtual void OnTriggerEnter() { }

    protected virtual void OnTriggerExit() { }

    protected virtual void OnBlock() { }

    protected virtual void OnUnblock() { }
}
