/*
 * Builds the idle state from the inspector's phrase canvas and animator, registers it, and starts
 * in it at once.
 */
namespace Game.NPCs;

public sealed class ShelterNPCStateSwitcher(ShelterNPCModel model, ShelterNPCInspector inspector) : StateSwitcherNPCView<ShelterNPCModel>(model)
{
    protected override void Initializing()
    {
        Register(NPCState.Idle, new IdleShelterNPCState(Model, inspector.PhraseCanvas, inspector.Animator));
        SetState(NPCState.Idle);
    }
}
