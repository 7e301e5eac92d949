namespace Game.NPCs;

public sealed class NPCStateBundle(BaseState state, NPCState type) : StatesBundle<BaseState, NPCState>(state, type);

/// <summary>Owns a person's states, switches to the one that the model asks for, and runs it in every frame.</summary>
public abstract class StateSwitcherNPCView<T>(T model) : NPCView<T>(model) where T : BaseNPCModel
{
    private readonly StateMachine _stateMachine = new();
    private readonly List<NPCStateBundle> _bundles = [];

    /// <summary>A request for the present state, or for one that this person doesn't have, is ignored.</summary>
    public void SetState(NPCState match)
    {
        foreach (var bundle in _bundles)
        {
            if (bundle.Type != match)
                continue;

            // Before the switch: the new state may go on to a third one while it is entered.
            Model.UpdateState(match);
            _stateMachine.SetState(bundle.State);
            return;
        }
    }

    protected sealed override void OnInitialized() => Initializing();

    protected override void OnSubscribeEvents()
    {
        Model.OnStateSwitch += SetState;
        Model.OnUpdate += OnUpdate;
    }

    protected override void OnUnsubscribeEvents()
    {
        Model.OnStateSwitch -= SetState;
        Model.OnUpdate -= OnUpdate;

        // The last state's timer and its listeners on the bus would outlive the scene.
        _stateMachine.CurrentState?.Exit();
        _stateMachine.CurrentState = null;
    }

    /// <summary>Registers the states of this kind of person.</summary>
    protected abstract void Initializing();

    protected void Register(NPCState type, BaseState state) => _bundles.Add(new NPCStateBundle(state, type));

    private void OnUpdate()
    {
        _stateMachine.CurrentState?.HandleInput();
        _stateMachine.CurrentState?.LogicUpdate();
    }
}
