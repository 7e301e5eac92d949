/*
 * Registers the three states of the pilot: locked in, talking, and offering to leave. It enters
 * none of them; the controller chooses the first through the model's switch event.
 */
using Game.UI;

namespace Game.NPCs;

public sealed class SohaWardrobeStateSwitcherView(
    SohaWardrobeNPCModel model,
    CharacterController character,
    SohoWardrobeNPCInspector inspector,
    DialogueNPCCanvas dialogueCanvas,
    LeaveVerificationCanvas leaveVerificationCanvas)
    : StateSwitcherNPCView<SohaWardrobeNPCModel>(model)
{
    protected override void Initializing()
    {
        // Dialogue and idle state share this canvas: the one opens it after the last line, the
        // other answers its button.
        var leaveCanvas = inspector.LeaveNPCCanvas;
        Register(NPCState.Rescue, new AwaitWardrobeNPCState(Model, inspector.RescueNPCCanvas));
        Register(NPCState.Dialogue, new DialogueWardrobeNPCState(Model, dialogueCanvas, inspector.DialogueAnchorPoint, character, leaveCanvas));
        Register(NPCState.Idle, new AwaitLeavingWardrobeState(Model, leaveCanvas, inspector.SceneLoader, leaveVerificationCanvas));
    }
}
