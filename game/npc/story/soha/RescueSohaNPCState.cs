namespace Game.NPCs;

/// <summary>Soha needs no button: a moment after she appears, she speaks to a player who is near.</summary>
public sealed class RescueSohaNPCState(NPCModel model, CharacterController character, Transform soha, CameraSMController camera)
    : CombatNPCState<NPCModel>(model)
{
    private const float SecondsBeforeTalk = 1.5f;
    private const float Earshot = 4;

    private double _talkTime;

    public override void Enter()
    {
        model.CallRescueStartEvent();
        _talkTime = camera.World.Time.Now + SecondsBeforeTalk;
    }

    public override void LogicUpdate()
    {
        // A flight of the camera would give the steering back in the middle of her words.
        if (camera.World.Time.Now >= _talkTime && camera.IsCameraFree && Vector3.Distance(character.GetPosition(), soha.Position) < Earshot)
            model.CallStateSwitchEvent(NPCState.Dialogue);
    }
}
