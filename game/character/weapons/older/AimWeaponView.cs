/*
 * Casts a ray from the aim point at each OnAiming and asks the model for a shot on a hit;
 * FireWeaponView decides whether the gun is ready.
 */
namespace Game.Entity.Weapon;

/// <summary>Pulls the trigger whenever an enemy stands before the muzzle.</summary>
public sealed class AimWeaponView : WeaponView
{
    [Authored, FillsItself] private readonly AimPoint _aimPoint = null!;

    public override void OnSubscribeEvents() => Model.OnAiming += OnAiming;

    public override void OnUnsubscribeEvents() => Model.OnAiming -= OnAiming;

    private void OnAiming()
    {
        var enemies = GameConfig.Instance.Character.Overlap.Layer;

        // The ray has no end and tests this layer only, so objects on other layers do not block
        // it.
        if (World.Physics.Ray(_aimPoint.GetWorldPosition, _aimPoint.GetForwardDirection, float.PositiveInfinity, enemies, out _))
            Model.CallShootEvent();
    }
}
