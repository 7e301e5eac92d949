namespace Game.UI;

/// <summary>Paints a button bright while the player can pay for what it offers, and dull while he cannot. A press on a dull one plays the sound of a refusal.</summary>
public sealed class OfferButtonLook : Component, IPointerUp
{
    [Authored, FillsItself] private readonly Image _face = null!;
    [Authored, FillsItself] private readonly Label _caption = null!;
    [Authored] private readonly ImageLook _affordable = null!;
    [Authored] private readonly ImageLook _unaffordable = null!;
    [Authored] private readonly Color _affordableInk;
    [Authored] private readonly Color _unaffordableInk;

    [Inject] private readonly SoundHandler _soundHandler = null!;

    private bool _isAffordable = true;

    /// <summary>The colour of the caption, for a sign beside it.</summary>
    public Color Ink => _caption.Color;

    public void Show(bool isAffordable)
    {
        _isAffordable = isAffordable;
        (isAffordable ? _affordable : _unaffordable).ApplyTo(_face);
        _caption.Color = isAffordable ? _affordableInk : _unaffordableInk;
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        if (!_isAffordable)
            _soundHandler.PlayNotEnough();
    }
}
