namespace Game.Core;

/// <summary>After a death in a raid, the character wakes up where it began.</summary>
public sealed class LoseRaidState(RaidSMController levelController, CharacterController character) : BaseRaidState(levelController)
{
    public override void Enter()
    {
        HobrineHandler.DeadEvent();

        Blackout.Begin(() =>
        {
            levelController.SetState(RaidType.Process);
            Blackout.WakeUp(character);
        });
    }
}
