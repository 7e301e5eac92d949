using Game.UI;

namespace Game.Entity;

/// <summary>A resource and how much of it is still owed.</summary>
public sealed class ResourceRequestVisualizer : Switchable
{
    [Authored] private readonly Image _icon = null!;
    [Authored] private readonly Label _text = null!;

    public void SetResourceInf(Sprite icon, int leftCount)
    {
        _icon.Sprite = icon;
        UpdateCount(leftCount);
    }

    public void UpdateCount(int leftCount) => _text.Text = leftCount.ToText();
}
