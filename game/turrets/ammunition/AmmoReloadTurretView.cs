/*
 * Counts the magazine down by one on each OnAttacked, and reports it empty straight after the last
 * unit.
 */
namespace Game.Entity;

/// <summary>Spends one unit of ammunition for each shot.</summary>
public sealed class AmmoReloadTurretView : BaseReloadTurretView
{
    public override void OnSubscribeEvents()
    {
        // Without the base call, OnReloadStart would start no refill.
        base.OnSubscribeEvents();
        Model.OnAttacked += OnAttacked;
    }

    private void OnAttacked()
    {
        Model.UpdateAmmo(Model.Ammo - 1);

        if (Model.IsAmmoEmpty)
            Model.CallAmmoEmptyEvent();
    }
}
