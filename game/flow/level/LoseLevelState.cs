namespace Game.Core;

/// <summary>After a death outside of a wave, the character wakes up at his last checkpoint.</summary>
public sealed class LoseLevelState(LevelSMController levelController, CharacterController character) : BaseLevelState(levelController)
{
    public override void Enter()
    {
        HobrineHandler.DeadEvent();

        Blackout.Begin(() =>
        {
            levelController.SetState(LevelType.Process);
            Blackout.WakeUp(character);
        });
    }
}
