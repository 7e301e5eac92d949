namespace Game.Entity;

/// <summary>Hosts a workshop's state machine. The current state alone reacts to the zone, the countdown and the panels.</summary>
public abstract class BaseStateSwitcherWorkshopView<TKind> : GeneralWorkshopView where TKind : IUpgrades
{
    private readonly SimplifyStateMachine _stateMachine = new();
    private Dictionary<WorkshopType, BaseWorkshopState<TKind>> _bundles = null!;

    public WorkshopType Current { get; private set; }

    public IPerkBonusProvider PerkBonusProvider { get; private set; } = null!;

    [Inject]
    public void Construct(ICharacterLevelSystem characterLevelSystem) => PerkBonusProvider = characterLevelSystem.PerkBonusProvider;

    public void SetState(WorkshopType match)
    {
        Current = match;
        _stateMachine.SetState(_bundles[match]);
    }

    public override void OnInitializing()
    {
        _bundles = new()
        {
            [WorkshopType.None] = new NoneWorkshopState<TKind>(this),
            [WorkshopType.Await] = new AwaitWorkshopState<TKind>(this),
            [WorkshopType.Upgrade] = new UpgradeWorkshopState<TKind>(this),
            [WorkshopType.Progress] = new ProgressWorkshopState<TKind>(this),
            [WorkshopType.BlendProgress] = new BlendProgressState<TKind>(this),
            [WorkshopType.BlendComplete] = new BlendCompleteWorkshopState<TKind>(this),
            [WorkshopType.Claim] = new ClaimWorkshopState<TKind>(this),
            [WorkshopType.Result] = new ResultWorkshopState<TKind>(this),
            [WorkshopType.RestoredProgress] = new RestoredProgressWorkshopState<TKind>(this),
            [WorkshopType.RestoredClaim] = new RestoredClaimWorhshopState<TKind>(this),
        };

        SetState(WorkshopType.Await);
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

    private void OnUpgradeRestore() => SetState(WorkshopType.RestoredProgress);

    private void OnClaimRestore() => SetState(WorkshopType.RestoredClaim);
}

public sealed class StateSwitcherToolWorkshopView : BaseStateSwitcherWorkshopView<ToolUpgrades>;

public sealed class StateSwitcherWeaponWorkshopView : BaseStateSwitcherWorkshopView<WeaponUpgrades>;
