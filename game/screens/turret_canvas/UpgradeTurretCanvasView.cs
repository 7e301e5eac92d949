/*
 * Passes the model's two upgrade events straight to the upgrade panel's Activate and Deactivate.
 * The controller switches the canvas on before it raises the first of them.
 */
namespace Game.UI;

/// <summary>Switches the upgrade panel on and off.</summary>
public sealed class UpgradeTurretCanvasView : TurretCanvasView
{
    [Authored, FillsItself] private readonly TurretUpgradeController _turretUpgrade = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnUpgradeActivate += _turretUpgrade.Activate;
        Model.OnUpgradeDeactivate += _turretUpgrade.Deactivate;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnUpgradeActivate -= _turretUpgrade.Activate;
        Model.OnUpgradeDeactivate -= _turretUpgrade.Deactivate;
    }
}
