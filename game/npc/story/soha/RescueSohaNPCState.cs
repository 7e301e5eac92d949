namespace Game.NPCs;

/// <summary>Soha needs no button: a moment after she appears, she speaks.</summary>
public sealed class RescueSohaNPCState(NPCModel model, CoroutineHandler coroutineHandler) : CombatNPCState<NPCModel>(model)
{
    private const float SecondsBeforeTalk = 1.5f;

    public override void Enter()
    {
        model.CallRescueStartEvent();
        coroutineHandler.DelayedCoroutine(SecondsBeforeTalk, () => model.CallStateSwitchEvent(NPCState.Dialogue));
    }
}
