namespace Game.Entity;

/// <summary>Hosts a station's state machine. The current state alone reacts to the zone, the countdown and the panels.</summary>
/// <param name="idle">The state that the station begins in.</param>
/// <param name="restoredProgress">The state for work that was saved as running.</param>
/// <param name="restoredClaim">The state for work that was saved as finished.</param>
public abstract class StationStateSwitcher<T, TKey>(TKey idle, TKey restoredProgress, TKey restoredClaim) : Initiable<T>
    where T : StationModel
    where TKey : struct, Enum
{
    private readonly SimplifyStateMachine _stateMachine = new();
    private Dictionary<TKey, StationState<T, TKey>> _bundles = null!;

    public TKey Current { get; private set; }

    public IPerkBonusProvider PerkBonusProvider { get; private set; } = null!;

    public LevelSMController Level { get; private set; } = null!;

    [Inject]
    public void Construct(ICharacterLevelSystem characterLevelSystem, LevelSMController level) =>
        (PerkBonusProvider, Level) = (characterLevelSystem.PerkBonusProvider, level);

    public void SetState(TKey match)
    {
        Current = match;
        _stateMachine.SetState(_bundles[match]);
    }

    public override void OnInitializing()
    {
        _bundles = StatesInitializing();
        SetState(idle);
    }

    public override void OnSubscribeEvents()
    {
        Model.OnUpgradeRestore += OnUpgradeRestore;
        Model.OnClaimRestore += OnClaimRestore;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnUpgradeRestore -= OnUpgradeRestore;
        Model.OnClaimRestore -= OnClaimRestore;
    }

    protected override void OnDestroy() => _stateMachine.CurrentState?.Exit();

    protected abstract Dictionary<TKey, StationState<T, TKey>> StatesInitializing();

    private void OnUpgradeRestore() => SetState(restoredProgress);

    private void OnClaimRestore() => SetState(restoredClaim);
}
