/*
 * Registers the doctor's states: rescue leads to dialogue once the release clip ends, and dialogue
 * to idle, where a doctor freed earlier starts.
 */
using Game.UI;

namespace Game.NPCs;

public sealed class DoctorStateSwitcher(
    DoctorNPCModel model, CharacterController character, DoctorNPCInspector inspector, DialogueNPCCanvas dialogueCanvas)
    : StateSwitcherNPCView<DoctorNPCModel>(model)
{
    protected override void Initializing()
    {
        Register(NPCState.Rescue, new AwaitDoctorNPCState(Model, inspector.RescueNPCCanvas));
        Register(NPCState.Dialogue, new DialogueDoctorNPCState(Model, dialogueCanvas, inspector.DialogueAnchorPoint, character));
        Register(NPCState.Idle, new IdleDoctorNPCState(Model));
    }
}

/// <summary>
/// Adds nothing of its own; his pose comes from the model's idle-stay event.
/// </summary>
public sealed class IdleDoctorNPCState(DoctorNPCModel model) : BaseNPCState<DoctorNPCModel>(model);
