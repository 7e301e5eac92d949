/*
 * Waits for the events that end free play and turns each into a change of state. The listeners are
 * built once in the constructor but are active only between Enter and Exit. So a death during a
 * wave, for example, doesn't lead to LevelType.Lose from here.
 */
using Game.Events;

namespace Game.Core;

/// <summary>Free play: the player gathers, builds, and decides when the next wave comes.</summary>
public sealed class ProcessLevelState : BaseLevelState
{
    private readonly Listeners _listeners;

    public ProcessLevelState(LevelSMController levelController) : base(levelController) => _listeners = new Listeners()
        .On<UIEvents.OnStartButton>(_ => levelController.SetState(LevelType.Defence))
        .On<InteractionEvents.OnUpgrade>(_ => levelController.SetState(LevelType.Upgrade))
        .On<LevelEvents.OnLevelLeave>(_ => levelController.SetState(LevelType.None))
        .On<CharacterEvents.OnCharacterHealthOver>(_ => levelController.SetState(LevelType.Lose));

    public override void Enter() => _listeners.Add();

    public override void Exit() => _listeners.Remove();
}
