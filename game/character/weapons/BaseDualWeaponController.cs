namespace Game.Entity.Guns;

/// <summary>One gun in each hand. They take turns, the right one first.</summary>
public abstract class BaseDualWeaponController<T> : BaseWeaponController<T>, IDoubleWeapon where T : WeaponInspector, new()
{
    public void PutInHands(Transform rightPoint, Transform leftPoint)
    {
        guns[0].Transform.SetParent(rightPoint, keepWorldPose: false);
        guns[1].Transform.SetParent(leftPoint, keepWorldPose: false);
    }

    /// <summary>Takes the guns back, or the character would hold them for ever.</summary>
    public override void PreDestroy()
    {
        foreach (var gun in guns)
            gun.Transform.SetParent(Transform);
    }

    protected override void ShootEvent(Gun gun) => CallShooted(isLeft: gun == guns[1]);
}
