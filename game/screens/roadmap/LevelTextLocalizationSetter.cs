namespace Game.UI;

/// <summary>Writes a fixed level into a caption, as in "LEVEL 1".</summary>
public sealed class LevelTextLocalizationSetter : Component
{
    [Authored] private readonly int _level = 1;
    [Authored, FillsItself] private readonly Label _text = null!;
    [Authored] private readonly LocalizationTextFormatObjects _localizationLevelText = null!;

    protected override void OnStart() => _localizationLevelText.Show(_text, _level);
}
