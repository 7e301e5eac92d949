namespace Game.UI;

/// <summary>Shows the power that the kind would bring, inside a localised text.</summary>
public sealed class PowerTurretBuyView : BasePowerTurretBuyView
{
    [Authored] private readonly LocalizationTextFormatObjects LocalizationText = null!;

    protected override void OnPowerSet(int power) => LocalizationText.SetupText(powerCounter, power);
}
