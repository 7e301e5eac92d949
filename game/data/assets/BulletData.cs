namespace Game.Data;

/// <summary>How a projectile flies. Its flight lasts as long as its way is, times <see cref="DurationPerDistanceUnit"/>.</summary>
[Authored, NotBelow0]
public abstract class BaseBulletData : Asset
{
    /// <summary>Seconds from the end of the flight until the bullet goes back to its pool.</summary>
    public float LifeTimeOverDelay { get; init; }

    public float DurationPerDistanceUnit { get; init; }

    public bool IsCurveCustom { get; init; }

    public Ease Curve { get; init; }

    /// <summary>Counts instead of <see cref="Curve"/> if <see cref="IsCurveCustom"/> says so.</summary>
    public Curve CustomCurve { get; init; } = new();
}

/// <summary>Flies straight for a fixed distance.</summary>
public sealed class WeaponBulletData : BaseBulletData
{
    public float Distance { get; init; }
}

/// <summary>A projectile that hurts all enemies around the place where it bursts.</summary>
public abstract class BlastBulletData : BaseBulletData
{
    public LayerMask DamageLayer { get; init; }

    public float DamageRadius { get; init; }
}

/// <summary>Flies in an arc and bursts where it lands.</summary>
public class BallisticBulletData : BlastBulletData;

/// <summary>Lies there for a while before it bursts.</summary>
public sealed class BallisticMinesBulletData : BallisticBulletData, IChecked
{
    public float ExplosionCooldown { get; init; }

    void IChecked.Check(ContentCheck check) => check.That(LifeTimeOverDelay >= ExplosionCooldown, nameof(LifeTimeOverDelay),
        "has to be at least as long as the explosion's cooldown, or the mine is gone before it bursts.");
}

/// <summary>Chases its target and wobbles on the way. Each missile draws its own values from the ranges, once for all its flights.</summary>
public sealed class MissileBulletData : BlastBulletData
{
    public Vector2 MoveSpeed { get; init; } = new(7, 13);

    /// <summary>Degrees a second.</summary>
    public Vector2 RotationSpeed { get; init; } = new(90, 270);

    /// <summary>Multiplies the turning speed, by the distance to the target.</summary>
    public Curve RotationDistanceCoef { get; init; } = new();

    public Vector2 WobbleIntensityX { get; init; } = new(0.7f, 1.3f);

    public Vector2 WobbleIntensityY { get; init; } = new(0.1f, 0.3f);

    /// <summary>Radians a second.</summary>
    public Vector2 WobbleSpeed { get; init; } = new(4, 8);

    /// <summary>Multiplies strength and pace of the wobble, by the distance to the target.</summary>
    public Curve WobbleDistanceCoef { get; init; } = new();
}
