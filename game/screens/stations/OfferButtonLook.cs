namespace Game.UI;

/// <summary>Paints a button bright while the player can pay for what it offers, and dull while he cannot.</summary>
public sealed class OfferButtonLook : Component
{
    [Authored, FillsItself] private readonly Image _face = null!;
    [Authored, FillsItself] private readonly Label _caption = null!;
    [Authored] private readonly Image? _icon;
    [Authored] private readonly Paint _affordable;
    [Authored] private readonly Paint _unaffordable;

    public void Show(bool isAffordable)
    {
        var paint = isAffordable ? _affordable : _unaffordable;
        (_face.Color, _face.LipColor, _face.Highlight, _caption.Color) = paint;
        _icon?.Color = isAffordable ? Color.White : paint.Ink;
    }

    public readonly record struct Paint(Color Face, Color Lip, Color Highlight, Color Ink);
}
