namespace Game.Entity.Guns;

/// <summary>How a weapon shoots.</summary>
[Authored]
public class WeaponInspector : IChecked
{
    public SimpleBulletController Bullet { get; init; } = null!;

    /// <summary>Seconds from shot to shot.</summary>
    public float DelayPerBullet { get; init; }

    public int BulletsCountPerShot { get; init; } = 1;

    /// <summary>How far bullets stray, as a part of the way that they fly.</summary>
    public float ShootingSpread { get; init; }

    public SoundPackData SoundPack { get; init; } = null!;

    /// <summary>Each shot's sound gets a pitch from this range; 1 is the clip's own.</summary>
    public FloatRange PitchRange { get; init; } = new(0.97f, 1.03f);

    void IChecked.Check(ContentCheck check) => check.IsAbove0(BulletsCountPerShot, "the gun hits nothing");
}

/// <summary>Fires in bursts of one shot more than <see cref="BulletQueueCapacity"/>.</summary>
public sealed class SMGWeaponInspector : WeaponInspector
{
    public int BulletQueueCapacity { get; init; }

    /// <summary>Seconds from burst to burst.</summary>
    public float DelayPerBulletQueue { get; init; }
}

/// <summary>Fires faster and faster.</summary>
public sealed class MachineGunInspector : WeaponInspector
{
    /// <summary>Seconds between the first two shots.</summary>
    public float StartFireDelay { get; init; }

    /// <summary>Seconds from shot to shot at full speed.</summary>
    public float TargetFireDelay { get; init; }

    /// <summary>How the rate of fire and the turning of the barrels change speed.</summary>
    public Ease TransitionCurve { get; init; } = Ease.Linear;

    /// <summary>Seconds from the first shot to full speed.</summary>
    public float FireTransitionTime { get; init; }

    /// <summary>What turns.</summary>
    public Transform Muzzle { get; init; } = null!;

    /// <summary>Degrees a second.</summary>
    public float MuzzleSpeedRotation { get; init; }

    public float MuzzleSpeedCoolDownDuration { get; init; }

    public AudioClip ShootingStartClip { get; init; } = null!;
}
