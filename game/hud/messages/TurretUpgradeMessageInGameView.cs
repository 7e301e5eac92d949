/*
 * Shows the turret message when the model announces an upgrade. The texts are written before Show
 * starts the display, and Deactivate is handed over as the callback that puts the message away.
 */
namespace Game.UI;

public sealed class TurretUpgradeMessageInGameView : InGameView
{
    [Authored, FillsItself] private readonly TurretUpgradeMessage _turretUpgrade = null!;

    public override void OnSubscribeEvents() => Model.OnTurretUpgradeMessage += OnTurretUpgradeMessage;

    public override void OnUnsubscribeEvents() => Model.OnTurretUpgradeMessage -= OnTurretUpgradeMessage;

    private void OnTurretUpgradeMessage(int level, int previousPower, int currentPower)
    {
        _turretUpgrade.Activate();
        _turretUpgrade.Initialize(level, previousPower, currentPower);
        _turretUpgrade.Show(_turretUpgrade.Deactivate);
    }
}
