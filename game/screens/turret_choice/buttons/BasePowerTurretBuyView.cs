namespace Game.UI;

/// <summary>Shows the power that the kind would bring.</summary>
public abstract class BasePowerTurretBuyView : TurretBuyButtonView
{
    [Authored] protected readonly Label powerCounter = null!;

    public override void OnSubscribeEvents() => Model.OnPowerSet += OnPowerSet;

    public override void OnUnsubscribeEvents() => Model.OnPowerSet -= OnPowerSet;

    protected abstract void OnPowerSet(int power);
}

/// <summary>Inside a localised text.</summary>
public sealed class PowerTurretBuyView : BasePowerTurretBuyView
{
    [Authored] private readonly LocalizationTextFormatObjects LocalizationText = null!;

    protected override void OnPowerSet(int power) => LocalizationText.SetupText(powerCounter, power);
}

/// <summary>As a bare number.</summary>
public sealed class AdPowerTurretBuyView : BasePowerTurretBuyView
{
    protected override void OnPowerSet(int power) => powerCounter.Text = power.ToText();
}
