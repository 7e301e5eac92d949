/*
 * Forwards the trigger's enter and exit to the model, where the idle state listens, so the state
 * needs no knowledge of the trigger itself.
 */
namespace Game.NPCs;

public sealed class InteractionShelterNPCView(ShelterNPCModel model, CharacterNPCTrigger characterTrigger) : NPCView<ShelterNPCModel>(model)
{
    protected override void OnSubscribeEvents()
    {
        characterTrigger.OnEnter += Model.CallCharacterEnterEvent;
        characterTrigger.OnExit += Model.CallCharacterExitEvent;
    }

    protected override void OnUnsubscribeEvents()
    {
        characterTrigger.OnEnter -= Model.CallCharacterEnterEvent;
        characterTrigger.OnExit -= Model.CallCharacterExitEvent;
    }
}
