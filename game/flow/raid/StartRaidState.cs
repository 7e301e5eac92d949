/*
 * Announces the level start, which switches the player's input on, then moves to RaidType.Process.
 */
using Game.Events;

namespace Game.Core;

public sealed class StartRaidState(RaidSMController levelController) : BaseRaidState(levelController)
{
    public override void Enter()
    {
        EventHolder<LevelEvents.OnLevelStart>.CallEvent(new());
        levelController.SetState(RaidType.Process);
    }
}
