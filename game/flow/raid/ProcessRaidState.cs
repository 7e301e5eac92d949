/*
 * Listens for leaving and for death while the raid is being played. Exit removes the listeners, so
 * a second death event during LoseRaidState can't start another blackout from here.
 */
using Game.Events;

namespace Game.Core;

/// <summary>Free play, until the character dies or a closing film begins.</summary>
public sealed class ProcessRaidState : BaseRaidState
{
    private readonly Listeners _listeners;

    public ProcessRaidState(RaidSMController levelController) : base(levelController) => _listeners = new Listeners()
        .On<LevelEvents.OnLevelLeave>(_ => levelController.SetState(RaidType.None))
        .On<CharacterEvents.OnCharacterHealthOver>(_ => levelController.SetState(RaidType.Lose));

    public override void Enter() => _listeners.Add();

    public override void Exit() => _listeners.Remove();
}
