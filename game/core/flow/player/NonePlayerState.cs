/*
 * Gives the player's states the controller, the character and the input handler that they share,
 * and holds the state for switched-off input. That state has one task, done on entering: it stops
 * the character, who might otherwise carry on with the motion he was in.
 */
using Game.InputSystem;

namespace Game.Core;

public abstract class BasePlayerState(PlayerSMController controller, CharacterController character, InputHandler inputHandler) : BaseState
{
    protected PlayerSMController controller { get; } = controller;

    protected CharacterController character { get; } = character;

    protected InputHandler inputHandler { get; } = inputHandler;
}

/// <summary>Input is switched off.</summary>
public sealed class NonePlayerState(PlayerSMController controller, CharacterController character, InputHandler inputHandler)
    : BasePlayerState(controller, character, inputHandler)
{
    public override void Enter() => character.ForceStopMotion();
}
