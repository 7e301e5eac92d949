namespace Game.UI;

/// <summary>A kind of enemy, and how many of it.</summary>
public sealed class EnemyGroupVisualizer : Switchable
{
    [Authored] private readonly Image _icon = null!;
    [Authored] private readonly Label _counter = null!;

    public void Set(Sprite icon, int count)
    {
        _icon.Sprite = icon;
        _counter.Text = $"x{count.ToText()}";
    }
}
