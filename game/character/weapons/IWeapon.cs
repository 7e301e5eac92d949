namespace Game.Entity;

/// <summary>
/// What the character shoots with. Each level of it is an object of its own, copied from the template of its
/// <see cref="WeaponData"/>. Content tells types of weapons apart by their classes.
/// </summary>
public interface IWeapon
{
    /// <summary>The weapon's guns can be seen.</summary>
    bool IsActive { get; }

    event Action? OnShooted;

    /// <summary>A gun in each hand also tells which one has fired.</summary>
    event Action? OnLeftShoot;

    event Action? OnRightShoot;

    void Initialize(BoostHandler boostHandler);

    void Show();

    void ImmediatelyHide();

    void AimStart();

    /// <summary>Shoots if there is an enemy before the muzzle, and if it is time.</summary>
    void Aiming();

    void AimComplete();

    void Upgrade(WeaponData data);

    /// <summary>Multiplies the damage for a while.</summary>
    void SetMultiplyStatus(bool status);

    /// <summary>Called just before the object is destroyed.</summary>
    void PreDestroy();
}

public interface ISingleWeapon : IWeapon
{
    void PutInHand(Transform point);
}

public interface IDoubleWeapon : IWeapon
{
    void PutInHands(Transform rightPoint, Transform leftPoint);
}
