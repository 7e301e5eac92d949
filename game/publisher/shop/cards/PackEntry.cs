namespace Game.UI;

/// <summary>One thing that a pack holds, and how many of it.</summary>
public sealed class PackEntry : Component
{
    [Authored] private readonly Image _icon = null!;
    [Authored] private readonly Label _amount = null!;

    public void Show(Sprite icon, int amount) => (_icon.Sprite, _amount.Text) = (icon, amount.ToText());
}
