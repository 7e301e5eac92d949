using Game.Events;

namespace Game.Entity;

/// <summary>A state of a station. It hears the zone, and the bus through <see cref="Hear"/>, only while it is current.</summary>
public abstract class StationState<T, TKey>(StationStateSwitcher<T, TKey> stateSwitcher) : BaseSimplifyState
    where T : StationModel
    where TKey : struct, Enum
{
    private Listeners? _listeners;

    protected T Model => stateSwitcher.Model;

    protected IPerkBonusProvider Perks => stateSwitcher.PerkBonusProvider;

    /// <summary>A wave is on, and nothing may cover the fight.</summary>
    protected bool IsUnderAttack => !stateSwitcher.Level.IsFreePlay;

    protected Vector3 StationPosition => stateSwitcher.Transform.Position;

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

    protected void SetState(TKey match) => stateSwitcher.SetState(match);

    /// <summary>Names the bus events that this state reacts to.</summary>
    protected virtual Listeners Hear(Listeners listeners) => listeners;

    protected virtual void OnTriggerEnter() { }

    protected virtual void OnTriggerExit() { }

    protected virtual void OnBlock() { }

    protected virtual void OnUnblock() { }
}
