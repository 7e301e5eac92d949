/*
 * Raises the rescue start on entry and the rescue completion on exit, so the press only has to
 * report the rescue and switch to the dialogue.
 */
using Game.UI;

namespace Game.NPCs;

/// <summary>Calls for help until the player comes and presses the button.</summary>
public sealed class RescueNPCState(NPCModel model, NPCSceneManager npcSceneManager, RescueNPCCanvas rescueCanvas)
    : AwaitInteractionNPCState<NPCModel>(model, rescueCanvas)
{
    public override void Enter()
    {
        base.Enter();
        model.CallRescueStartEvent();
    }

    public override void Exit()
    {
        base.Exit();
        model.CallRescueCompleteEvent();
    }

    protected override void OnPress()
    {
        base.OnPress();
        // Reported before the switch, so the manager knows of it when the dialogue state is
        // entered.
        npcSceneManager.RescuedNPCBy(model.NPCData);
        model.CallStateSwitchEvent(NPCState.Dialogue);
    }
}
