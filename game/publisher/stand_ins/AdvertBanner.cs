/*
 * Puts the picture and hint of the advert given to Show on the strip and activates it; while it is
 * enabled, a click on the link calls whatever OnClick holds then.
 */
namespace Game;

/// <summary>Shows an advert's hint in a slim strip at the bottom of the screen.</summary>
public sealed class AdvertBanner : Switchable
{
    [Authored] private readonly Image _picture = null!;
    [Authored] private readonly Label _hint = null!;
    [Authored, FillsItself] private readonly Button _link = null!;

    private Advert? _advert;

    public Action? OnClick { get; set; }

    public void Show(Advert advert)
    {
        // Unbinds the previous hint first, because the next one is set up on the same label.
        _advert?.Hint.Unbind();
        _advert = advert;
        _picture.Sprite = advert.Picture;
        advert.Hint.SetupText(_hint);
        Activate();
    }

    protected override void OnEnable() => _link.Clicked += Click;

    protected override void OnDisable() => _link.Clicked -= Click;

    private void Click() => OnClick?.Invoke();
}
