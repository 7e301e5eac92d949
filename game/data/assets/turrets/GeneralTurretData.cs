namespace Game.Data;

/// <summary>
/// The values of a turret at one of its levels: four blocks that all kinds share, and one of the kind's own. Times are
/// seconds, distances metres, angles degrees.
/// </summary>
public abstract class GeneralTurretData : Asset
{
    [Authored] public AttackTurretBlock Attack { get; private set; }

    [Authored] public ReloadTurretBlock Reload { get; private set; }

    [Authored] public OverlapTurretBlock Overlap { get; private set; }

    [Authored] public RotationTurretBlock Rotation { get; private set; }

    /// <summary>The values in the form in which they travel from afar. Nine kinds have none.</summary>
    public virtual BaseSerializableTurret GetSerializableFormat() =>
        throw new NotSupportedException($"{this} can't be changed from afar: {GetType().Name} has no record form.");

    /// <summary>Takes over the shared blocks, and the kind's own one if the record is of this kind.</summary>
    public virtual void SetSerializableFormat(BaseSerializableTurret record)
    {
        Attack = Attack with { Damage = record.Attack.Damage };
        (Reload, Overlap, Rotation) = (record.Reload, record.Overlap, record.Rotation);
    }
}

/// <summary>The shared blocks of a turret in the form in which they travel.</summary>
public record BaseSerializableTurret(
    AttackTurretBlock Attack,
    ReloadTurretBlock Reload,
    OverlapTurretBlock Overlap,
    RotationTurretBlock Rotation);

public record struct AttackTurretBlock(int Damage);

/// <param name="AmmoWastePerAttack">For turrets that fire shots.</param>
/// <param name="AmmoWasteCount">For turrets that work without a pause: so much goes every <c>AmmoWastePerTime</c>.</param>
/// <param name="AmmoReloadStartDelay">Before the reload.</param>
/// <param name="AmmoReloadCompleteDelay">From the end of the reload to the next shot.</param>
public record struct ReloadTurretBlock(
    bool IsRay,
    int AmmoCapacity,
    int AmmoWastePerAttack,
    int AmmoWasteCount,
    float AmmoWastePerTime,
    float AmmoReloadTime,
    float AmmoReloadStartDelay,
    float AmmoReloadCompleteDelay);

/// <param name="BlindZone">What is nearer can't be hit.</param>
public record struct OverlapTurretBlock(LayerMask TargetLayer, float OverlapRadius, Vector3 OverlapOffset, float BlindZone);

/// <param name="TargetOffset">From the target's place to the point to aim at.</param>
public record struct RotationTurretBlock(
    bool IsOrientationBlock,
    bool IsVerticalLimits,
    float MaxVerticalLimit,
    float MinVerticalLimit,
    bool IsHorizontalLimits,
    float MaxHorizontalLimit,
    float MinHorizontalLimit,
    float Speed,
    Vector3 TargetOffset);
