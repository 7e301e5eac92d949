using System.Numerics;

namespace Engine;

/// <summary>One finger over several frames: turns whatever the window reports into a clean down, hold and up.</summary>
internal sealed class Finger(int id)
{
    private bool _awaitsRelease;

    public int Id => id;

    public Vector2 Position { get; private set; }

    public Vector2 Delta { get; private set; }

    public Vector2 PressPosition { get; private set; }

    public bool WentDown { get; private set; }

    public bool IsDown { get; private set; }

    public bool WentUp { get; private set; }

    /// <summary>Went up only because the window lost its focus.</summary>
    public bool IsLost { get; private set; }

    /// <summary>What the finger is doing to the UI.</summary>
    public PointerPress Press { get; } = new();

    public void Advance(FingerState? reported, bool hasFocus)
    {
        var wasDown = IsDown;
        IsLost = !hasFocus;

        if (reported is not { } state)
        {
            // A button that is still held when the focus returns starts nothing new.
            _awaitsRelease = wasDown && !hasFocus;
            Set(down: false, wasDown, Position);
            return;
        }

        _awaitsRelease &= state.IsDown && !state.WasPressed;

        // A tap shorter than a frame is held until the next one; a second press within a frame waits for its turn.
        var down = wasDown ? state.IsDown && !state.WasReleased : state.IsDown || state.WasPressed;
        Set(down && !_awaitsRelease, wasDown, state.Position);
    }

    private void Set(bool down, bool wasDown, Vector2 position)
    {
        Delta = position - Position;
        Position = position;
        IsDown = down;
        WentDown = down && !wasDown;
        WentUp = !down && wasDown;

        if (WentDown)
            PressPosition = position;
    }
}
