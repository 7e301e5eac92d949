namespace Game.UI;

/// <summary>Shows the power that the kind would bring.</summary>
public abstract class BasePowerTurretBuyView : TurretBuyButtonView
{
    [Authored] protected readonly Label powerCounter = null!;

    public override void OnSubscribeEvents() => Model.OnPowerSet += OnPowerSet;

    public override void OnUnsubscribeEvents() => Model.OnPowerSet -= OnPowerSet;

    protected abstract void OnPowerSet(int power);
}
