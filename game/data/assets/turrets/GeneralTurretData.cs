namespace Game.Data;

/// <summary>
/// The values of a turret at one of its levels: four blocks that all kinds share, and one of the kind's own. Times are
/// seconds, distances metres, angles degrees.
/// </summary>
public abstract class GeneralTurretData : Asset, IChecked
{
    [Authored] public AttackTurretBlock Attack { get; private set; }

    [Authored] public ReloadTurretBlock Reload { get; private set; }

    [Authored] public OverlapTurretBlock Overlap { get; private set; }

    [Authored] public RotationTurretBlock Rotation { get; private set; }

    /// <summary>The values as a record of the remote configuration. Nine kinds have none.</summary>
    public virtual BaseSerializableTurret GetSerializableFormat() =>
        throw new NotSupportedException($"{this} can't be overridden remotely: {GetType().Name} has no record form.");

    /// <summary>Takes over the shared blocks.</summary>
    public virtual void SetSerializableFormat(BaseSerializableTurret record)
    {
        Attack = Attack with { Damage = record.Attack.Damage };
        (Reload, Overlap, Rotation) = (record.Reload, record.Overlap, record.Rotation);
    }

    public virtual void Check(ContentCheck check)
    {
        check.IsAbove0(Reload.AmmoCapacity, "it never fires");
        check.IsAbove0(Reload.AmmoWastePerTime, "its magazine is empty at once");
        check.IsAbove0(Rotation.Speed, "it never turns to its target");
        check.That(Rotation.MinVerticalLimit <= Rotation.MaxVerticalLimit, "Rotation.MinVerticalLimit", "must not be above the maximum.");
        check.That(Rotation.MinHorizontalLimit <= Rotation.MaxHorizontalLimit, "Rotation.MinHorizontalLimit", "must not be above the maximum.");
        check.That(Overlap.TargetLayer != LayerMask.None, "Overlap.TargetLayer", "has to name the enemies' layer, or it never finds one.");
        check.That(Overlap.BlindZone < Overlap.OverlapRadius, "Overlap.BlindZone", "has to be less than the range, or it never finds an enemy.");
    }
}

[NotBelow0]
public record struct AttackTurretBlock(int Damage);

[NotBelow0]
public record struct ReloadTurretBlock
{
    public bool IsRay { get; init; }

    public required int AmmoCapacity { get; init; }

    public int AmmoWastePerAttack { get; init; }

    /// <summary>
    /// How much ammunition goes every <see cref="AmmoWastePerTime"/> seconds from a turret that works without a pause.
    /// </summary>
    public int AmmoWasteCount { get; init; }

    /// <summary>For turrets that fire shots, it is how long their ammunition bar takes to follow.</summary>
    public required float AmmoWastePerTime { get; init; }

    public required float AmmoReloadTime { get; init; }

    /// <summary>Before the reload.</summary>
    public float AmmoReloadStartDelay { get; init; }

    /// <summary>From the full magazine to the next shot.</summary>
    public float AmmoReloadCompleteDelay { get; init; }
}

/// <param name="BlindZone">What is nearer can't be hit.</param>
public record struct OverlapTurretBlock(LayerMask TargetLayer, float OverlapRadius, Vector3 OverlapOffset = default, float BlindZone = 0);

public record struct RotationTurretBlock
{
    public bool IsOrientationBlock { get; init; }

    public bool IsVerticalLimits { get; init; }

    public float MaxVerticalLimit { get; init; }

    public float MinVerticalLimit { get; init; }

    public bool IsHorizontalLimits { get; init; }

    public float MaxHorizontalLimit { get; init; }

    public float MinHorizontalLimit { get; init; }

    /// <summary>The part of the way to its target's direction that it turns in a second.</summary>
    public required float Speed { get; init; }

    /// <summary>From the target's place to the point to aim at.</summary>
    public Vector3 TargetOffset { get; init; }
}
