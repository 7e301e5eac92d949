/*
 * Begins a raid: Start announces the level and asks for Process within the same call, so the raid
 * does not wait in it, while None adds nothing to the base state.
 */
using Game.Events;

namespace Game.Core;

public abstract class BaseRaidState(RaidSMController levelController) : BaseState
{
    protected RaidSMController levelController { get; } = levelController;
}

public sealed class NoneRaidState(RaidSMController levelController) : BaseRaidState(levelController);

public sealed class StartRaidState(RaidSMController levelController) : BaseRaidState(levelController)
{
    public override void Enter()
    {
        EventHolder<LevelEvents.OnLevelStart>.CallEvent(new());
        levelController.SetState(RaidType.Process);
    }
}
