using Game.UI;

namespace Game.NPCs;

/// <summary>Lies knocked out until his timer ends. The clip in which he stands up then asks for the guard state.</summary>
public sealed class RecoveryNPCState(NPCModel model, NPCSceneManager npcManager, NPCInspector inspector)
    : BaseTimerNPCState<NPCModel>(model, npcManager, inspector.RecoveryTimerNPCCanvas)
{
    public override void Enter()
    {
        base.Enter();
        int? secondsLeft = Saves.GetSavedNPCBy(ID) is { State: NPCSaveHandler.NPCState.Recovery } saved ? saved.SecondsLeft : null;

        if (StartTimer(model.UpgradeData.RecoveryTime, secondsLeft) is { } timer)
        {
            timerCanvas.ActivateAndInitialize(model.NPCData.Icon, timer, NPCTimer.Recovery, inspector.RecoveryAnchorUI, isAdvShow: false);
            model.CallRecoveryStateEvent();
        }
        else
        {
            Saves.SaveAsRecovered(ID);

            // A recovery that takes no time gives the health back, too.
            model.CallUpgradeEvent(model.UpgradeData);
            model.CallStateSwitchEvent(NPCState.Idle);
        }

        model.CallInteractionsReloadEvent();
    }

    protected override void OnAdvPress() => AdvPress(VantrelConfig.REW_NPC_RECOVERY);

    protected override void SaveSecondsLeft(int seconds) => Saves.SaveRecoveryUpdate(ID, seconds);

    protected override void OnTimerComplete()
    {
        Saves.SaveAsRecovered(ID);
        timerCanvas.Deactivate();
        model.CallRecoverCompleteEvent();
    }
}
