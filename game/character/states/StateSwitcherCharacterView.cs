namespace Game.Entity;

/// <summary>Runs what the character is doing: one of nine states, which hear and speak to the model alone.</summary>
public sealed class StateSwitcherCharacterView : CharacterView
{
    [Inject] private readonly CoroutineHandler _coroutineHandler = null!;

    private List<CharacterStateBundle> _bundles = [];

    public StateMachine StateMachine { get; } = new();

    internal CharacterRecovery Recovery { get; private set; } = null!;

    /// <summary>Also works inside the entry or exit of another state; that change is then carried out first.</summary>
    public BaseCharacterState SetState(CharacterState state)
    {
        var next = _bundles.Find(bundle => bundle.Type == state)!.State;
        StateMachine.SetState(next);
        return next;
    }

    public override void OnInitializing()
    {
        Recovery = new CharacterRecovery(Model, _coroutineHandler);

        _bundles =
        [
            new(new NoneCharacterState(Model, this, _coroutineHandler), CharacterState.None),
            new(new MotionCharacterState(Model, this, _coroutineHandler), CharacterState.Motion),
            new(new AttackEnterCharacterState(Model, this, _coroutineHandler), CharacterState.AttackEnter),
            new(new AttackCharacterState(Model, this, _coroutineHandler), CharacterState.Attack),
            new(new AttackExitCharacterState(Model, this, _coroutineHandler), CharacterState.AttackExit),
            new(new ProceedToCharacterState(Model, this, _coroutineHandler), CharacterState.ProceedTo),
            new(new LootCharacterState(Model, this, _coroutineHandler), CharacterState.Loot),
            new(new FailedLootCharacterState(Model, this, _coroutineHandler), CharacterState.FailedLoot),
            new(new DeadCharacterState(Model, this, _coroutineHandler), CharacterState.Dead),
        ];

        SetState(CharacterState.None);
    }

    public override void OnSubscribeEvents()
    {
        Model.OnInit += Walk;
        Model.OnWeaponEventStart += Wait;
        Model.OnWeaponEventOver += PutGunAway;
        Model.OnProceedBy += Proceed;
        Model.OnRide += Ride;
        Model.OnProceedToCompleted += Walk;
        Model.OnHealthReset += Recovery.Stop;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnInit -= Walk;
        Model.OnWeaponEventStart -= Wait;
        Model.OnWeaponEventOver -= PutGunAway;
        Model.OnProceedBy -= Proceed;
        Model.OnRide -= Ride;
        Model.OnProceedToCompleted -= Walk;
        Model.OnHealthReset -= Recovery.Stop;
    }

    protected override void OnFrame() => StateMachine.CurrentState?.LogicUpdate();

    protected override void OnAfterFrame() => StateMachine.CurrentState?.LateLogicUpdate();

    // Whatever the state has begun would go on in the next scene.
    protected override void OnDestroy()
    {
        StateMachine.CurrentState?.Exit();
        Recovery?.Stop();
    }

    private void Walk() => Order(CharacterState.Motion);

    private void Wait() => LeaveFightFor(CharacterState.None);

    private void PutGunAway() => Order(CharacterState.AttackExit);

    private void Proceed(List<Vector3> path) => LeaveFightFor(CharacterState.ProceedTo);

    private void Ride(Transform seat) => LeaveFightFor(CharacterState.ProceedTo);

    private void LeaveFightFor(CharacterState state)
    {
        // A target that he kept would never be caught anew, and he would not shoot at it afterwards.
        if (Model.IsTargetCatched)
            Model.CallTargetLostEvent();

        Order(state);
    }

    /// <summary>Sets a state that was asked for from outside, unless the character is dead.</summary>
    private void Order(CharacterState state)
    {
        if (Model.CurrentHealth > 0)
            SetState(state);
    }
}
