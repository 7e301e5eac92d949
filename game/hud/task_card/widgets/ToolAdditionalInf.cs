/*
 * Fills the line under a task card with a tool's icon and level; showing or hiding the line itself
 * is left to the inherited Activate and Deactivate.
 */
namespace Game.UI;

/// <summary>The tool that a task needs, ticked if the player has it.</summary>
public sealed class ToolAdditionalInf : BaseAdditionalInf
{
    [Authored] private readonly Label _level = null!;
    [Authored] private readonly LocalizationTextFormatObjects _localizationText = null!;
    [Authored] private readonly Image _icon = null!;
    [Authored] private readonly Image _toggle = null!;

    public void Initialize(ToolData tool, bool isSatisfied)
    {
        var colors = GameConfig.Instance.Task.AdditionalInf;
        _localizationText.Show(_level, tool.Level);
        // Colour and tick are set for both outcomes, so a reused line keeps neither from the
        // previous tool.
        _level.Color = isSatisfied ? colors.Satisfied : colors.NotSatisfied;
        _icon.Sprite = tool.Icon;
        _toggle.Object.SetActive(isSatisfied);
    }
}
