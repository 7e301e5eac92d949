namespace Game.Entity;

/// <summary>The straight flight of all bullets, from guns and turrets alike.</summary>
public static class StraightFlight
{
    /// <summary>Straight ahead until the end of the bullet's reach.</summary>
    /// <param name="shootingSpread">Added to the direction. A bullet whose direction it takes away stays where it is.</param>
    public static Tween Fly(this Body bullet, WeaponBulletData data, Vector3 shootingSpread)
    {
        var direction = (bullet.Transform.Forward + shootingSpread).Direction();
        bullet.Transform.SetParent(null);

        if (direction != Vector3.Zero)
            bullet.Transform.Rotation = Maths.LookRotation(direction);

        return bullet
            .TweenMove(bullet.Transform.Position + (direction * data.Distance), data.Distance * data.DurationPerDistanceUnit)
            .Ease(data);
    }

    /// <summary>The pace that content has chosen for a projectile.</summary>
    public static Tween Ease(this Tween flight, BaseBulletData data) => data.IsCurveCustom ? flight.Ease(data.CustomCurve) : flight.Ease(data.Curve);
}
