namespace Game.Core;

/// <summary>Drives one of the game-flow machines: its states are chosen by key and stepped by the engine's hooks.</summary>
public abstract class BaseController<T, K, C> : MonoUpdater
    where T : BaseState
    where K : StatesBundle<T, C>
    where C : struct, Enum
{
    protected StateMachine? stateMachine;
    protected List<K> bundles = [];
    protected C currentState;

    /// <summary>Builds the machine and its states. The scene's level controller calls it, in a fixed order.</summary>
    public virtual void Init() { }

    public T SetState(C match)
    {
        if (stateMachine is null)
            throw new InvalidOperationException($"{this} has no machine yet. Call {nameof(Init)} before choosing {match}.");

        var state = bundles.Find(bundle => EqualityComparer<C>.Default.Equals(bundle.Type, match))?.State
            ?? throw new ArgumentException($"{this} has no state for {match}. Add a bundle for it in {nameof(Init)}.", nameof(match));

        // Stored before the switch: a state that switches on from its Enter has the last word.
        currentState = match;
        stateMachine.SetState(state);
        return state;
    }

    protected sealed override void OnCreate() => OnAwake();

    protected sealed override void OnEnable()
    {
        base.OnEnable();
        OnEnableEnter();
    }

    protected sealed override void OnDisable()
    {
        base.OnDisable();
        OnDisableEnter();
    }

    protected sealed override void OnDestroy() => OnDestroyEvent();

    protected sealed override void OnFrame()
    {
        stateMachine?.CurrentState?.HandleInput();
        stateMachine?.CurrentState?.LogicUpdate();
    }

    protected sealed override void OnPhysicsStep() => stateMachine?.CurrentState?.PhysicsUpdate();

    protected sealed override void OnAfterFrame() => stateMachine?.CurrentState?.LateLogicUpdate();

    protected virtual void OnAwake() { }

    protected virtual void OnEnableEnter() { }

    protected virtual void OnDisableEnter() { }

    protected virtual void OnDestroyEvent() => stateMachine?.CurrentState?.Exit();
}
