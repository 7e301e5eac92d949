/*
 * States of a raid without waves. Once the intro has faded, RaidSMController sets Start, which
 * announces the level and passes on to Process; a death leads to Lose, and the blackout leads back
 * to Process. None of these states ends the raid.
 */
using Game.Events;

namespace Game.Core;

public sealed class RaidStateBundles(BaseRaidState state, RaidType type) : StatesBundle<BaseRaidState, RaidType>(state, type);

public abstract class BaseRaidState(RaidSMController levelController) : BaseState
{
    protected RaidSMController levelController { get; } = levelController;
}

public sealed class NoneRaidState(RaidSMController levelController) : BaseRaidState(levelController);

public sealed class StartRaidState(RaidSMController levelController) : BaseRaidState(levelController)
{
    public override void Enter()
    {
        // Raised before the change to Process; the UI answers with the HUD, and the player machine
        // with control for the player.
        EventHolder<LevelEvents.OnLevelStart>.CallEvent(new());
        levelController.SetState(RaidType.Process);
    }
}

public sealed class ProcessRaidState(RaidSMController levelController) : BaseRaidState(levelController)
{
    public override void Enter() => EventHolder<CharacterEvents.OnCharacterHealthOver>.AddListener(OnCharacterHealthOver);

    public override void Exit() => EventHolder<CharacterEvents.OnCharacterHealthOver>.RemoveListener(OnCharacterHealthOver);

    private void OnCharacterHealthOver(CharacterEvents.OnCharacterHealthOver e) => levelController.SetState(RaidType.Lose);
}

/// <summary>Who dies in a raid wakes up where it began.</summary>
public sealed class LoseRaidState(RaidSMController levelController, CharacterController character) : BaseRaidState(levelController)
{
    public override void Enter()
    {
        HobrineHandler.DeadEvent();

        Blackout.Begin(() =>
        {
            // Goes to Process and not to Start, which would announce the level's start a second
            // time. It comes before the waking, so that the next death is heard again.
            levelController.SetState(RaidType.Process);
            Blackout.WakeUp(character);
        });
    }
}
