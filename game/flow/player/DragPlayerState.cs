using Game.Events;
using Game.InputSystem;

namespace Game.Core;

/// <summary>Passes the stick on to the character with every physics step.</summary>
public sealed class DragPlayerState(PlayerSMController controller, CharacterController character, InputHandler inputHandler)
    : BasePlayerState(controller, character, inputHandler)
{
    private static readonly InputEvents.OnDrag Dragged = new();

    private Vector3 _direction;
    private float _pressForce;

    public override void Enter()
    {
        inputHandler.OnDrag += OnDrag;
        inputHandler.OnUnpress += OnUnpress;

        // The joystick is not shown for the keyboard.
        if (!inputHandler.IsSteeredByKeys)
            EventHolder<InputEvents.OnPress>.CallEvent(new());
    }

    public override void HandleInput() => inputHandler.Update();

    public override void PhysicsUpdate() => character.CharacterInput(_direction, _pressForce);

    public override void Exit()
    {
        inputHandler.OnDrag -= OnDrag;
        inputHandler.OnUnpress -= OnUnpress;
        (_direction, _pressForce) = (Vector3.Zero, 0);
    }

    private void OnDrag(Vector3 direction, float pressForce)
    {
        (_direction, _pressForce) = (direction, pressForce);

        // The payload has no data, so one object serves every frame.
        EventHolder<InputEvents.OnDrag>.CallEvent(Dragged);
    }

    private void OnUnpress()
    {
        character.CharacterInputOver();
        controller.SetState(PlayerType.Await);
        EventHolder<InputEvents.OnUnpress>.CallEvent(new());
    }
}
