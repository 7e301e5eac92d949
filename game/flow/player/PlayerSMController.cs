/*
 * Switches between three states: None for input off, Await for input on without a press, and Drag
 * while the player steers. OnAwake builds the listeners and Init activates them, so OnAwake has to
 * run first. Await and Drag change into each other by the input handler's events, while the
 * listeners here react to the rest of the game.
 */
using Game.Events;
using Game.InputSystem;

namespace Game.Core;

/// <summary>
/// Decides whether the player steers. Others switch that off and on by <see cref="InputEvents"/>; the requests aren't counted, so the
/// last word holds.
/// </summary>
public sealed class PlayerSMController : BaseController<BasePlayerState, PlayerStateBundles, PlayerType>
{
    [Inject] private readonly CharacterController _character = null!;
    [Inject] private readonly ISaveLoadSystem _saveLoadSystem = null!;

    private Listeners _listeners = null!;

    public override void Init()
    {
        base.Init();
        stateMachine = new StateMachine();
        // All three states share this one handler, so a press seen in Await carries on in Drag.
        var inputHandler = new InputHandler(World);
        CharacterSaveHandler.Initialize(_saveLoadSystem);

        bundles =
        [
            new(new NonePlayerState(this, _character, inputHandler), PlayerType.None),
            new(new AwaitPlayerState(this, _character, inputHandler), PlayerType.Await),
            new(new DragPlayerState(this, _character, inputHandler), PlayerType.Drag),
        ];

        // Input stays off until OnLevelStart or another activating event arrives.
        SetState(PlayerType.None);
        _listeners.Add();
    }

    protected override void OnAwake() => _listeners = new Listeners()
        .On<LevelEvents.OnLevelStart>(_ => SetState(PlayerType.Await))
        .On<TurretEvents.OnUpgradeProcessStart>(_ => SetState(PlayerType.None))
        .On<TurretEvents.OnUpgradeProcessComplete>(_ => SetState(PlayerType.Await))
        .On<TaskEvents.Observe.OnTaskObserveStart>(_ => SetState(PlayerType.None))
        .On<TaskEvents.Observe.OnTaskObserveComplete>(_ => SetState(PlayerType.Await))
        .On<InputEvents.OnInputCheck>(e => e.Callback(currentState != PlayerType.None))
        .On<InputEvents.OnActivateInput>(_ => SetState(PlayerType.Await))
        .On<InputEvents.OnDeactivateInput>(_ => SetState(PlayerType.None));

    protected override void OnDestroyEvent()
    {
        // EventHolder is static, so listeners left behind would keep calling a destroyed
        // controller.
        base.OnDestroyEvent();
        _listeners.Remove();
    }
}
