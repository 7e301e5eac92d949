/*
 * Writes both power values into their labels from a single model event, so the old and the new
 * number change together.
 */
namespace Game.UI;

/// <summary>Shows the turret's power before and after the upgrade.</summary>
public sealed class PowerTurretUpgradeView : TurretUpgradeView
{
    [Authored] private readonly Label _previousPower = null!;
    [Authored] private readonly Label _nextPower = null!;

    public override void OnSubscribeEvents() => Model.OnPowerSet += Show;

    public override void OnUnsubscribeEvents() => Model.OnPowerSet -= Show;

    private void Show(int previous, int next) => (_previousPower.Text, _nextPower.Text) = (previous.ToText(), next.ToText());
}
