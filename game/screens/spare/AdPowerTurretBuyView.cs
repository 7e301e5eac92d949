namespace Game.UI;

/// <summary>Shows the power as a bare number.</summary>
public sealed class AdPowerTurretBuyView : BasePowerTurretBuyView
{
    protected override void OnPowerSet(int power) => powerCounter.Text = power.ToText();
}
