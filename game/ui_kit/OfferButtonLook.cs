namespace Game.UI;

/// <summary>Paints a button bright while the player can pay for what it offers, and dull while he cannot.</summary>
public sealed class OfferButtonLook : Component
{
    [Authored, FillsItself] private readonly Image _face = null!;
    [Authored, FillsItself] private readonly Label _caption = null!;
    [Authored] private readonly ImageLook _affordable = null!;
    [Authored] private readonly ImageLook _unaffordable = null!;
    [Authored] private readonly Color _affordableInk;
    [Authored] private readonly Color _unaffordableInk;

    /// <summary>The colour of the caption, for a sign beside it.</summary>
    public Color Ink => _caption.Color;

    public void Show(bool isAffordable)
    {
        (isAffordable ? _affordable : _unaffordable).ApplyTo(_face);
        _caption.Color = isAffordable ? _affordableInk : _unaffordableInk;
    }
}
