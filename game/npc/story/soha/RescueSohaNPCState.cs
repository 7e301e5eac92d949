namespace Game.NPCs;

/// <summary>Soha needs no button: a moment after she appears, she speaks.</summary>
public sealed class RescueSohaNPCState(NPCModel model, CoroutineHandler coroutineHandler) : CombatNPCState<NPCModel>(model)
{
    private const float SecondsBeforeTalk = 1.5f;

    public override void Enter()
    {
        model.CallRescueStartEvent();
        coroutineHandler.DelayedCoroutine(SecondsBeforeTalk, Speak);
    }

    private void Speak()
    {
        // The remote values may have switched all companions off meanwhile.
        if (model.Preset.Setter.IsRunning)
            model.CallStateSwitchEvent(NPCState.Dialogue);
    }
}
