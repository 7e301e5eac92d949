namespace Game.Core;

/// <summary>
/// Leads through a raid that has no waves and no turrets. It begins with the intro screen, and ends when others load the
/// scene from which the player came.
/// </summary>
public sealed class RaidSMController : PlaySMController<BaseRaidState, RaidStateBundles, RaidType>
{
    [Inject] private readonly CharacterController _characterController = null!;

    public override void Init()
    {
        base.Init();
        CharacterSaveHandler.InitializeRaidPower();
        stateMachine = new StateMachine();

        bundles =
        [
            new(new NoneRaidState(this), RaidType.None),
            new(new StartRaidState(this), RaidType.Start),
            new(new ProcessRaidState(this), RaidType.Process),
            new(new LoseRaidState(this, _characterController), RaidType.Lose),
        ];

        BeginAfterIntro();
    }

    protected override void OnAwake() => LevelSMController.IsRaid = true;

    protected override void Begin() => SetState(RaidType.Start);
}
