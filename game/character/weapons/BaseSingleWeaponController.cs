namespace Game.Entity.Guns;

/// <summary>A weapon of one gun, held in the right hand.</summary>
public abstract class BaseSingleWeaponController<T> : BaseWeaponController<T>, ISingleWeapon where T : WeaponInspector, new()
{
    public void PutInHand(Transform point) => Transform.SetParent(point, keepWorldPose: false);

    protected override void ShootEvent(Gun gun) => CallShooted();
}
