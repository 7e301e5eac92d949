using System.Numerics;

namespace Engine;

/// <summary>Tells each frame what fingers and mouse do.</summary>
public interface IPointerSource
{
    /// <summary>
    /// Adds the state of each finger. The first touch, or the mouse, has id 0. A finger that is missing counts as lifted,
    /// and all do without the focus.
    /// </summary>
    PointerFrame Read(List<FingerState> fingers);
}

/// <summary>The state that belongs to no finger: focus, wheel and right button.</summary>
public readonly record struct PointerFrame(bool HasFocus, bool IsSecondaryDown = false, float Wheel = 0);

/// <summary>
/// One finger at the time of the frame. <paramref name="WasPressed"/> tells of a press since the last frame, even if
/// the finger is up again.
/// </summary>
public readonly record struct FingerState(int Id, Vector2 Position, bool IsDown, bool WasPressed = false, bool WasReleased = false);
