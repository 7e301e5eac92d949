namespace Game.InputSystem;

/// <summary>
/// Turns the primary pointer into a floating joystick: it stands where the finger goes down, outside of the UI, and the
/// way to where the finger is now gives direction and strength. The arrow keys and WASD press the stick fully.
/// </summary>
public sealed class InputHandler(World world)
{
    private bool _isHeld;
    private bool _isDragStarted;

    public event Action? OnPress;

    public event Action? OnStartDrag;

    /// <summary>Direction on the ground, of length 1, and how hard the stick is pressed.</summary>
    public event Action<Vector3, float>? OnDrag;

    public event Action? OnUnpress;

    /// <summary>No finger holds the stick.</summary>
    public bool IsSteeredByKeys { get; private set; }

    private Pointer Pointer => world.Pointer;

    /// <summary>Forgets the finger on the stick. If it is still down, the next update takes it up again.</summary>
    public void Forget() => (_isHeld, _isDragStarted) = (false, false);

    /// <summary>Once a frame.</summary>
    public void Update()
    {
        if (!PressKeys())
            FollowPointer();
    }

    private bool PressKeys()
    {
        var direction = Maths.Direction(new Vector3(Press(Key.D, Key.Right) - Press(Key.A, Key.Left), 0, Press(Key.W, Key.Up) - Press(Key.S, Key.Down)));
        var wasSteered = IsSteeredByKeys;
        IsSteeredByKeys = direction != Vector3.Zero;

        if (IsSteeredByKeys)
        {
            OnPress?.Invoke();
            OnDrag?.Invoke(direction, GameConfig.Instance.Input.SensitivityLimit);
        }
        else if (wasSteered)
        {
            OnUnpress?.Invoke();
        }

        return IsSteeredByKeys || wasSteered;
    }

    private int Press(Key letter, Key arrow) => world.Keyboard.IsDown(letter) || world.Keyboard.IsDown(arrow) ? 1 : 0;

    /// <summary>A release counts everywhere, the rest only beside the UI.</summary>
    private void FollowPointer()
    {
        if (Pointer.WentUp)
        {
            Forget();
            OnUnpress?.Invoke();
        }

        if (world.Ui.IsPointerOver)
            return;

        // The finger may have gone down earlier, during a flight of the camera, on a card that has closed since, or on a locked button.
        if (!_isHeld && Pointer.IsDown && world.Ui.ElementAt(Pointer.PressPosition) is null)
        {
            _isHeld = true;
            OnPress?.Invoke();
        }

        if (_isHeld)
            Drag();
    }

    private void Drag()
    {
        var settings = GameConfig.Instance.Input;
        var offset = Pointer.Position - Pointer.PressPosition;
        var distance = offset.Length();

        if (distance >= settings.BlindZone && !_isDragStarted)
        {
            _isDragStarted = true;
            OnStartDrag?.Invoke();
        }

        if (_isDragStarted)
            OnDrag?.Invoke(Maths.Direction(new Vector3(offset.X, 0, offset.Y)), Math.Min(distance * settings.Sensitivity, settings.SensitivityLimit));
    }
}
