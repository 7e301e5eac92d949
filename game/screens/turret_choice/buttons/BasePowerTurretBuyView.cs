namespace Game.UI;

/// <summary>Shows the power that the kind would bring.</summary>
public abstract class BasePowerTurretBuyView : TurretBuyButtonView
{
    [Authored] protected readonly Label powerCounter = null!;

    public override void OnSubscribeEvents() => Model.OnPowerSet += OnPowerSet;

    public override void OnUnsubscribeEvents() => Model.OnPowerSet -= OnPowerSet;

    protected abstract void OnPowerSet(int power);
}

/// <summary>Shows the power as a bare number.</summary>
public sealed class AdPowerTurretBuyView : BasePowerTurretBuyView
{
    protected override void OnPowerSet(int power) => powerCounter.Text = power.ToText();
}
