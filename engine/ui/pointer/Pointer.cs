using System.Numerics;

namespace Engine;

/// <summary>
/// The finger that steers: the first touch, else the mouse. All values hold for the whole frame, positions are in
/// screen units from the bottom left corner, and it never goes down and up in the same frame.
/// </summary>
public sealed class Pointer
{
    private readonly List<Finger> _fingers = [];
    private readonly List<FingerState> _states = [];

    internal Pointer() => _fingers.Add(Primary);

    /// <summary>Where the fingers come from: the window, or a <see cref="PointerScript"/> in tests. None at first.</summary>
    public IPointerSource? Source { get; set; }

    /// <summary>Whether further touches reach the UI beside the first.</summary>
    public bool MultiTouch { get; set; } = true;

    public bool WentDown => Primary.WentDown;

    public bool IsDown => Primary.IsDown;

    public bool WentUp => Primary.WentUp;

    public Vector2 Position => Primary.Position;

    /// <summary>Where it went down last.</summary>
    public Vector2 PressPosition => Primary.PressPosition;

    /// <summary>How far it moved since the last frame.</summary>
    public Vector2 Delta => Primary.Delta;

    /// <summary>The right mouse button, which only developers use.</summary>
    public bool IsSecondaryDown { get; private set; }

    /// <summary>Notches that the mouse wheel turned in this frame, away from the player counting up.</summary>
    public float Wheel { get; private set; }

    internal Finger Primary { get; } = new(0);

    /// <summary>The primary finger first.</summary>
    internal List<Finger> Fingers => _fingers;

    internal void Sample()
    {
        _states.Clear();
        var frame = Source?.Read(_states) ?? default;
        (IsSecondaryDown, Wheel) = (frame.IsSecondaryDown, frame.Wheel);

        if (!frame.HasFocus)
            _states.Clear();

        for (var i = _fingers.Count - 1; i >= 0; i--)
        {
            var finger = _fingers[i];
            finger.Advance(Take(finger.Id), frame.HasFocus);

            if (finger != Primary && finger is { IsDown: false, WentUp: false })
                _fingers.RemoveAt(i);
        }

        if (!MultiTouch)
            return;

        foreach (var state in _states)
        {
            var finger = new Finger(state.Id);
            finger.Advance(state, true);
            _fingers.Add(finger);
        }
    }

    private FingerState? Take(int id)
    {
        for (var i = 0; i < _states.Count; i++)
        {
            var state = _states[i];

            if (state.Id != id)
                continue;

            _states.RemoveAt(i);
            return state;
        }

        return null;
    }
}
