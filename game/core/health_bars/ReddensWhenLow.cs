namespace Game.Entity;

/// <summary>Paints the fill of a health bar red while little is left.</summary>
public sealed class ReddensWhenLow : Component
{
    [Authored, FillsItself] private readonly Image _fill = null!;
    [Authored] private readonly Color _color;

    private Color _usual;

    protected override void OnCreate() => _usual = _fill.Color;

    protected override void OnFrame() => _fill.Color = _fill.Fill <= GameConfig.Instance.UI.Damage.LowHealth ? _color : _usual;
}
