namespace Game.NPCs;

/// <summary>Soha needs no button: a moment after she appears, she speaks.</summary>
public sealed class RescueSohaNPCState(NPCModel model, CameraSMController camera) : CombatNPCState<NPCModel>(model)
{
    private const float SecondsBeforeTalk = 1.5f;

    private double _talkTime;

    public override void Enter()
    {
        model.CallRescueStartEvent();
        _talkTime = camera.World.Time.Now + SecondsBeforeTalk;
    }

    public override void LogicUpdate()
    {
        // A flight of the camera would give the steering back in the middle of her words.
        if (camera.World.Time.Now >= _talkTime && camera.IsCameraFree)
            model.CallStateSwitchEvent(NPCState.Dialogue);
    }
}
