using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>The mouse over the open window, and further fingers on a touch screen.</summary>
public sealed class WindowPointer(Screen screen) : IPointerSource
{
    public PointerFrame Read(List<FingerState> fingers)
    {
        fingers.Add(new FingerState(
            0,
            ToScreen(Raylib.GetMousePosition()),
            Raylib.IsMouseButtonDown(MouseButton.Left),
            PressWatch.Take() || Raylib.IsMouseButtonPressed(MouseButton.Left),
            Raylib.IsMouseButtonReleased(MouseButton.Left)));

        // The first touch moves the mouse as well.
        for (var i = 1; i < Raylib.GetTouchPointCount(); i++)
            fingers.Add(new FingerState(1 + Raylib.GetTouchPointId(i), ToScreen(Raylib.GetTouchPosition(i)), true));

        return new PointerFrame(Raylib.IsWindowFocused(), Raylib.IsMouseButtonDown(MouseButton.Right), Raylib.GetMouseWheelMove());
    }

    private Vector2 ToScreen(Vector2 window) => new(
        window.X / Raylib.GetScreenWidth() * screen.Width,
        screen.Height - (window.Y / Raylib.GetScreenHeight() * screen.Height));
}
