/*
 * Gives the player states their shared controller, character and input handler.
 */
using Game.InputSystem;

namespace Game.Core;

public abstract class BasePlayerState(PlayerSMController controller, CharacterController character, InputHandler inputHandler) : BaseState
{
    /// <summary>
    /// Derived states name their constructor parameters alike; inside their methods the inherited
    /// property wins.
    /// </summary>
    protected PlayerSMController controller { get; } = controller;

    protected CharacterController character { get; } = character;

    protected InputHandler inputHandler { get; } = inputHandler;
}
