namespace Engine;

/// <summary>Is clicked. While it is held, its face drops onto its lip together with everything on it.</summary>
public sealed class Button : Control, IPointerDown, IPointerUp, IPointerClick
{
    public event Action? Clicked;

    /// <summary>How far the face drops; it stays above the lower edge of the lip.</summary>
    [Authored]
    public float Drop { get; set; } = 4;

    void IPointerDown.OnPointerDown(PointerEvent pointer) => Rect.Parts.Sink = Drop;

    void IPointerUp.OnPointerUp(PointerEvent pointer) => Rect.Parts.Sink = 0;

    void IPointerClick.OnPointerClick(PointerEvent pointer)
    {
        if (IsInteractable)
            Clicked?.Invoke();
    }

    protected internal override void OnDisable() => Rect.Parts.Sink = 0;
}
