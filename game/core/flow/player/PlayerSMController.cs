/*
 * Builds the player's state machine and lets seven global events switch it. The start of an
 * upgrade, of an observation or of an input lock leads to None; their ends, and the start of the
 * level, lead to Await. No handler here asks for Drag. Init has to run before the events can have
 * an effect, and OnDestroyEvent takes back what Init has subscribed.
 */
using Game.Events;
using Game.InputSystem;

namespace Game.Core;

/// <summary>
/// Decides whether the player steers. Others switch that off and on by <see cref="InputEvents"/>; nobody counts, and the
/// last word holds.
/// </summary>
public sealed class PlayerSMController : BaseController<BasePlayerState, PlayerStateBundles, PlayerType>
{
    [Inject] private readonly CharacterController _character = null!;
    [Inject] private readonly ISaveLoadSystem _saveLoadSystem = null!;

    public override void Init()
    {
        base.Init();
        stateMachine = new StateMachine();
        // One handler is shared by the three states, so they all work on the same input.
        var inputHandler = new InputHandler(World);
        // In a raid, RaidSMController calls this Init before its own, which goes on to
        // CharacterSaveHandler.InitializeRaidPower. Moving this call later would turn that order
        // round.
        CharacterSaveHandler.Initialize(_saveLoadSystem);

        bundles =
        [
            new(new NonePlayerState(this, _character, inputHandler), PlayerType.None),
            new(new AwaitPlayerState(this, _character, inputHandler), PlayerType.Await),
            new(new DragPlayerState(this, _character, inputHandler), PlayerType.Drag),
        ];

        // Needs the machine and the bundles made above. The player stays without control until the
        // level starts or another event below gives it to him.
        SetState(PlayerType.None);
        EventHolder<LevelEvents.OnLevelStart>.AddListener(OnLevelStart);
        EventHolder<TurretEvents.OnUpgradeProcessStart>.AddListener(OnUpgradeProcessStart);
        EventHolder<TurretEvents.OnUpgradeProcessComplete>.AddListener(OnUpgradeProcessComplete);
        EventHolder<TaskEvents.Observe.OnTaskObserveStart>.AddListener(OnTaskObserveStart);
        EventHolder<TaskEvents.Observe.OnTaskObserveComplete>.AddListener(OnTaskObserveComplete);
        EventHolder<InputEvents.OnActivateInput>.AddListener(OnActivateInput);
        EventHolder<InputEvents.OnDeactivateInput>.AddListener(OnDeactivateInput);
    }

    protected override void OnDestroyEvent()
    {
        base.OnDestroyEvent();
        // EventHolder is static and outlives the scene, so a listener left behind would go on
        // setting states on a destroyed controller.
        EventHolder<LevelEvents.OnLevelStart>.RemoveListener(OnLevelStart);
        EventHolder<TurretEvents.OnUpgradeProcessStart>.RemoveListener(OnUpgradeProcessStart);
        EventHolder<TurretEvents.OnUpgradeProcessComplete>.RemoveListener(OnUpgradeProcessComplete);
        EventHolder<TaskEvents.Observe.OnTaskObserveStart>.RemoveListener(OnTaskObserveStart);
        EventHolder<TaskEvents.Observe.OnTaskObserveComplete>.RemoveListener(OnTaskObserveComplete);
        EventHolder<InputEvents.OnActivateInput>.RemoveListener(OnActivateInput);
        EventHolder<InputEvents.OnDeactivateInput>.RemoveListener(OnDeactivateInput);
    }

    /// <summary>
    /// Raised by the start state of a level and by that of a raid, so both give the player control
    /// in the same way.
    /// </summary>
    private void OnLevelStart(LevelEvents.OnLevelStart e) => SetState(PlayerType.Await);

    private void OnUpgradeProcessStart(TurretEvents.OnUpgradeProcessStart e) => SetState(PlayerType.None);

    private void OnUpgradeProcessComplete(TurretEvents.OnUpgradeProcessComplete e) => SetState(PlayerType.Await);

    private void OnTaskObserveStart(TaskEvents.Observe.OnTaskObserveStart e) => SetState(PlayerType.None);

    /// <summary>
    /// After DefenceOpening has shown the motorbike, this event and the OnActivateInput that it
    /// raises both arrive here, and both ask for Await.
    /// </summary>
    private void OnTaskObserveComplete(TaskEvents.Observe.OnTaskObserveComplete e) => SetState(PlayerType.Await);

    private void OnActivateInput(InputEvents.OnActivateInput e) => SetState(PlayerType.Await);

    private void OnDeactivateInput(InputEvents.OnDeactivateInput e) => SetState(PlayerType.None);
}
