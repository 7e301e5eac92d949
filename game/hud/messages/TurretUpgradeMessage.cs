namespace Game.UI;

/// <summary>A turret has become better: its level, and the character's power before and now.</summary>
public sealed class TurretUpgradeMessage : BaseMessage
{
    [Authored] private readonly Label _levelCounter = null!;
    [Authored] private readonly LocalizationTextFormatObjects _localizationLevelText = null!;
    [Authored] private readonly Label _previousPower = null!;
    [Authored] private readonly Label _currentPower = null!;

    public void Initialize(int level, int previousPower, int currentPower)
    {
        _localizationLevelText.SetupText(_levelCounter, level);
        _previousPower.Text = previousPower.ToText();
        _currentPower.Text = currentPower.ToText();
    }
}
