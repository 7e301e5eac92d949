namespace Game.InputSystem;

/// <summary>
/// Turns the primary pointer into a floating joystick: it stands where the finger goes down, outside of the UI, and the
/// way to where the finger is now gives direction and strength.
/// </summary>
public sealed class InputHandler(World world)
{
    private Vector2 _pressPos;
    private bool _isDragStarted;

    public event Action? OnPress;

    public event Action? OnStartDrag;

    /// <summary>Direction on the ground, of length 1, and how hard the stick is pressed.</summary>
    public event Action<Vector3, float>? OnDrag;

    public event Action? OnUnpress;

    private Pointer Pointer => world.Pointer;

    /// <summary>Looks at the pointer; once a frame. A release counts everywhere, the rest only beside the UI.</summary>
    public void Update()
    {
        if (Pointer.WentUp)
        {
            (_pressPos, _isDragStarted) = (Vector2.Zero, false);
            OnUnpress?.Invoke();
        }

        if (world.Ui.IsPointerOver)
            return;

        if (Pointer.WentDown)
        {
            (_pressPos, _isDragStarted) = (Pointer.Position, false);
            OnPress?.Invoke();
        }

        if (Pointer.IsDown)
            Press();
    }

    private void Press()
    {
        var settings = GameConfig.Instance.Input;
        var offset = Pointer.Position - _pressPos;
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
