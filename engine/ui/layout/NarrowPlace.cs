using System.Numerics;

namespace Engine;

/// <summary>
/// Gives its element another place or size while the screen is too narrow for the usual one. Whatever is left out stays
/// as it is.
/// </summary>
public sealed class NarrowPlace : UiComponent, IArranged
{
    private bool _isTaken;

    /// <summary>The screen's width, in its units, from which on the element keeps its usual place. By default the HUD's upper row needs it.</summary>
    [Authored]
    public float Below { get; set; } = 1264;

    [Authored]
    public Vector2? Pin { get; set; }

    [Authored]
    public Vector2? At { get; set; }

    [Authored]
    public Vector2? SizeOffset { get; set; }

    bool IArranged.Arrange()
    {
        if (World.Screen.Width < Below == _isTaken)
            return false;

        _isTaken = !_isTaken;
        var (pin, at, size) = (Rect.Pin, Rect.AnchoredPosition, Rect.SizeOffset);

        if (Pin is { } newPin)
            (Rect.Pin, Pin) = (newPin, pin);

        if (SizeOffset is { } newSize)
            (Rect.SizeOffset, SizeOffset) = (newSize, size);

        if (At is { } newAt)
            (Rect.AnchoredPosition, At) = (newAt, at);

        return true;
    }

    protected internal override void OnEnable() => World.Ui.Add(this);

    protected internal override void OnDisable() => World.Ui.Remove(this);
}
