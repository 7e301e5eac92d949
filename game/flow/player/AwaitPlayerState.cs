/*
 * Updates the input handler until it reports a press, then hands over to DragPlayerState. OnPress
 * is subscribed only while this state is active, so a press can't restart a drag that is already
 * running.
 */
using Game.InputSystem;

namespace Game.Core;

/// <summary>Input is on, and nobody steers yet.</summary>
public sealed class AwaitPlayerState(PlayerSMController controller, CharacterController character, InputHandler inputHandler)
    : BasePlayerState(controller, character, inputHandler)
{
    public override void Enter()
    {
        inputHandler.Forget();
        inputHandler.OnPress += OnPress;
    }

    public override void HandleInput() => inputHandler.Update();

    public override void Exit() => inputHandler.OnPress -= OnPress;

    private void OnPress() => controller.SetState(PlayerType.Drag);
}
