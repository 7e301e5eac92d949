namespace Game.UI;

/// <summary>A resource's icon and the amount that a price asks for.</summary>
public sealed class ResourceRequestCounter : Switchable
{
    [Authored] private readonly Image _icon = null!;
    [Authored] private readonly Label _text = null!;

    public void SetIcon(Sprite icon) => _icon.Sprite = icon;

    public void SetCount(int count) => _text.Text = count.ToText();

    public void SetColor(Color color) => _text.Color = color;
}
