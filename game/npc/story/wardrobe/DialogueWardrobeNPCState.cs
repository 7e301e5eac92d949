using Game.Events;
using Game.UI;

namespace Game.NPCs;

/// <summary>The pilot counts as freed only after her last line, and offers to leave at once.</summary>
public sealed class DialogueWardrobeNPCState(
    SohaWardrobeNPCModel model, DialogueNPCCanvas dialogueCanvas, Transform npcTr, CharacterController character, LeaveNPCCanvas leaveCanvas)
    : DialogueNPCState<SohaWardrobeNPCModel>(model, dialogueCanvas, npcTr, character)
{
    protected override void OnDialogueOver()
    {
        model.CallStateSwitchEvent(NPCState.Idle);

        // Before her task ends: a game that had only saved the task would have no pilot to leave with.
        model.Manager.SaveAsRescued();
        EventHolder<NPCEvents.Soha.OnRescue>.CallEvent(new());
        leaveCanvas.Activate();
    }
}
