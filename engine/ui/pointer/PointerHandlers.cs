namespace Engine;

/// <summary>
/// A component that reacts to fingers on its element. Each event goes to the topmost element under the finger, or to
/// its nearest ancestor that handles this kind of event. Implement one or more of the interfaces below.
/// </summary>
public interface IPointerHandler;

public interface IPointerDown : IPointerHandler
{
    void OnPointerDown(PointerEvent pointer);
}

/// <summary>The element that got the down gets the up, wherever the finger is by then.</summary>
public interface IPointerUp : IPointerHandler
{
    void OnPointerUp(PointerEvent pointer);
}

/// <summary>Down and up on the same element, with no scrolling in between.</summary>
public interface IPointerClick : IPointerHandler
{
    void OnPointerClick(PointerEvent pointer);
}

public interface IPointerDrag : IPointerHandler
{
    void OnDragStart(PointerEvent pointer);

    void OnDrag(PointerEvent pointer);

    void OnDragEnd(PointerEvent pointer);
}

/// <summary>The pointer is over the element or something below it.</summary>
public interface IPointerHover : IPointerHandler
{
    void OnPointerEnter(PointerEvent pointer);

    void OnPointerExit(PointerEvent pointer);
}

public interface IPointerWheel : IPointerHandler
{
    void OnWheel(PointerEvent pointer);
}
