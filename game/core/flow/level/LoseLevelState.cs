namespace Game.Core;

/// <summary>Who dies outside of a wave wakes up where he was last safe.</summary>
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
