/*
 * Hands the given price to the pay button of the base window.
 */
namespace Game.UI;

public sealed class ResetSkillsWindow : BaseSkillsWindow
{
    public void Initialize(int switchGemsCost) => gemsPayButton.Initialize(switchGemsCost);
}
