/*
 * Switches the doctor to idle when his talk ends, then saves the rescue before announcing the
 * release, so that a release check made by a listener already finds him freed.
 */
using Game.Events;
using Game.UI;

namespace Game.NPCs;

/// <summary>The doctor counts as freed only after his last line.</summary>
public sealed class DialogueDoctorNPCState(DoctorNPCModel model, DialogueNPCCanvas dialogueCanvas, Transform npcTr, CharacterController character)
    : DialogueNPCState<DoctorNPCModel>(model, dialogueCanvas, npcTr, character)
{
    protected override void OnDialogueOver()
    {
        model.CallStateSwitchEvent(NPCState.Idle);
        model.Manager.SaveAsRescued();
        EventHolder<NPCEvents.Doctor.Release>.CallEvent(new());
    }
}
