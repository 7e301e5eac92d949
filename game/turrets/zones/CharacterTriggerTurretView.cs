/*
 * Passes the character's entries and exits from the trigger to the model, each entry after the
 * base's zone-triggered event.
 */
namespace Game.Entity;

/// <summary>Tells a zone of the player's character.</summary>
public sealed class CharacterTriggerTurretView : BaseTriggerTurretView<CharacterTurretTrigger, CharacterController>
{
    protected override void OnEnter(CharacterController catched) => Model.CallChatacterEnterEvent(catched);

    protected override void OnExit(CharacterController catched) => Model.CallCharacterExitEvent(catched);
}
