namespace Game.InputSystem;

/// <summary>
/// Raises events for touches on its element, which usually covers the screen. It raises none while no camera shows the
/// scene.
/// </summary>
public sealed class InputSystem : Component, IPointerDown, IPointerUp, IPointerDrag
{
    [Authored] private readonly bool _multiTouchEnabled = true;

    public event Action? OnTouch;

    public event Action? OnRelease;

    /// <summary>The way since the last report, in parts of the screen.</summary>
    public event Action<Vector2>? OnDragAction;

    public bool IsCameraIncluded => World.Cameras.Live.IsAlive();

    /// <summary>What <see cref="OnDragAction"/> would report for this frame, wherever on the screen the finger is.</summary>
    public Vector2 GetNormalizedDragInput() =>
        World.Pointer is { IsDown: true, WentDown: false } pointer ? pointer.Delta / World.Screen.Size : Vector2.Zero;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (IsCameraIncluded)
            OnTouch?.Invoke();
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        if (IsCameraIncluded)
            OnRelease?.Invoke();
    }

    public void OnDragStart(PointerEvent pointer) { }

    public void OnDrag(PointerEvent pointer)
    {
        if (IsCameraIncluded)
            OnDragAction?.Invoke(pointer.Delta / World.Screen.Size);
    }

    public void OnDragEnd(PointerEvent pointer) { }

    protected override void OnStart() => World.Pointer.MultiTouch = _multiTouchEnabled;
}
