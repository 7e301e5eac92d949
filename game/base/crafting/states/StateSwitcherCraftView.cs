namespace Game.Entity;

/// <summary>Hosts a crafting station's state machine. The current state alone reacts to the zone, the countdown and the panels.</summary>
public sealed class StateSwitcherCraftView : CraftView
{
    private readonly SimplifyStateMachine _stateMachine = new();
    private Dictionary<CraftType, BaseCraftState> _bundles = null!;

    public CraftType Current { get; private set; }

    public IPerkBonusProvider PerkBonusProvider { get; private set; } = null!;

    [Inject]
    public void Construct(ICharacterLevelSystem characterLevelSystem) => PerkBonusProvider = characterLevelSystem.PerkBonusProvider;

    public void SetState(CraftType match)
    {
        Current = match;
        _stateMachine.SetState(_bundles[match]);
    }

    public override void OnInitializing()
    {
        _bundles = new()
        {
            [CraftType.None] = new NoneCraftState(this),
            [CraftType.Await] = new AwaitCraftState(this),
            [CraftType.Swap] = new SwapCraftState(this),
            [CraftType.Progress] = new ProgressCraftState(this),
            [CraftType.BlendProgress] = new BlendProgressCraftState(this),
            [CraftType.BlendComplete] = new BlendCompleteCraftState(this),
            [CraftType.Claim] = new ClaimCraftState(this),
            [CraftType.RestoredProgress] = new RestoredProgressCraftState(this),
            [CraftType.RestoredClaim] = new RestoredClaimCraftState(this),
        };

        SetState(CraftType.Await);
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

    private void OnUpgradeRestore() => SetState(CraftType.RestoredProgress);

    private void OnClaimRestore() => SetState(CraftType.RestoredClaim);
}
