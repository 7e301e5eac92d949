/*
 * Stops the character on entry, and doesn't update the input handler as the other two player
 * states do.
 */
using Game.InputSystem;

namespace Game.Core;

/// <summary>Input is switched off.</summary>
public sealed class NonePlayerState(PlayerSMController controller, CharacterController character, InputHandler inputHandler)
    : BasePlayerState(controller, character, inputHandler)
{
    public override void Enter() => character.ForceStopMotion();
}
