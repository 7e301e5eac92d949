/*
 * Holds the values of the flamethrower, the freezer and the lazer, which hurt along a flame or a
 * ray. All three can be tuned remotely: GetSerializableFormat packs the shared blocks and the
 * kind's own one into a record, and the inherited SetSerializableFormat takes over the shared
 * blocks first, then hands a record of the matching type to SetOwnBlock. The flamethrower and the
 * freezer also check their own values after the inherited checks.
 */
namespace Game.Data;

public sealed class FlamethrowerTurretData : TunableTurretData<FlamethrowerSerializableTurret>
{
    [Authored] public FlamethowerTurretBlock Flamethrower { get; private set; }

    public override void Check(ContentCheck check)
    {
        base.Check(check);
        // Zero is the value to catch: it is the wait between two hits, and it is also what an
        // unfilled block contains.
        check.IsAbove0(Flamethrower.MainDamagePerTime, "the flame never stops hurting");
        check.IsAbove0(Flamethrower.BurningPerDelay, "burning never stops hurting");
        // Compares the kind's own block with a shared one, so a change to either can break the
        // rule. With a range of 8, an offset of 8 passes and 7.5 is reported.
        check.That(Flamethrower.DamageOverlapDistanceOffset >= Overlap.OverlapRadius, "Flamethrower.DamageOverlapDistanceOffset",
            "has to be at least the range, or it burns its fuel at enemies that it can't reach.");
    }

    public override FlamethrowerSerializableTurret GetSerializableFormat() => new(Attack, Reload, Overlap, Rotation, Flamethrower);

    /// <summary>
    /// Replaces the whole block, HitLayer included, so the record has to carry every value and not
    /// just the changed ones. The record spells its property Flamethower, without the second r.
    /// </summary>
    protected override void SetOwnBlock(FlamethrowerSerializableTurret own) => Flamethrower = own.Flamethower;
}

/// <summary>An enemy in the flame is hurt every <c>MainDamagePerTime</c> seconds, and burns on when it has left it.</summary>
/// <param name="DamageOverlapSpeed">How fast the dangerous space grows along the flame.</param>
public record struct FlamethowerTurretBlock(
    LayerMask HitLayer,
    int MainDamage,
    float MainDamagePerTime,
    float DamageOverlapDistanceOffset,
    float DamageOverlapSpeed,
    int BurningDamage,
    float BurningDuration,
    float BurningPerDelay);

public sealed record FlamethrowerSerializableTurret(
    AttackTurretBlock Attack, ReloadTurretBlock Reload, OverlapTurretBlock Overlap, RotationTurretBlock Rotation, FlamethowerTurretBlock Flamethower)
    : BaseSerializableTurret(Attack, Reload, Overlap, Rotation);

public sealed class FreezerTurretData : TunableTurretData<FreezerSerializableTurret>
{
    [Authored] public FreezerTurretBlock Freezer { get; private set; }

    public override void Check(ContentCheck check)
    {
        base.Check(check);
        // Has to be above 0 because the slowing works around the point that the ray hits, and a
        // radius of 0 leaves no area there.
        check.IsAbove0(Freezer.FreezeRadius, "it slows nothing");
        check.IsAbove0(Freezer.RayLength, "its snow can't be stretched along the ray");
    }

    public override FreezerSerializableTurret GetSerializableFormat() => new(Attack, Reload, Overlap, Rotation, Freezer);

    /// <summary>
    /// Swaps the block as one value; nothing is merged with the values that were there before.
    /// </summary>
    protected override void SetOwnBlock(FreezerSerializableTurret own) => Freezer = own.Freezer;
}

/// <param name="FreezeRadius">Around the point that the ray hits.</param>
public record struct FreezerTurretBlock(
    LayerMask TargetLayer,
    float DamagePerSecond,
    Vector3 LazerPointOffset,
    float RayWidthCoef,
    float RayLength,
    float RayScale,
    float FreezeRadius,
    float FreezeDuration);

public sealed record FreezerSerializableTurret(
    AttackTurretBlock Attack, ReloadTurretBlock Reload, OverlapTurretBlock Overlap, RotationTurretBlock Rotation, FreezerTurretBlock Freezer)
    : BaseSerializableTurret(Attack, Reload, Overlap, Rotation);

public sealed class LazerTurretData : TunableTurretData<LazerSerializableTurret>
{
    [Authored] public LazerTurretBlock Lazer { get; private set; }

    /// <summary>
    /// Returns the concrete record type, so a caller that holds this kind gets the Lazer block
    /// without a cast.
    /// </summary>
    public override LazerSerializableTurret GetSerializableFormat() => new(Attack, Reload, Overlap, Rotation, Lazer);

    protected override void SetOwnBlock(LazerSerializableTurret own) => Lazer = own.Lazer;
}

/// <param name="LaserFinalPointOffset">Added to all three coordinates of the end of the beam.</param>
public record struct LazerTurretBlock(LayerMask TargetLayer, float DamagePerSecond, float LaserFinalPointOffset);

public sealed record LazerSerializableTurret(
    AttackTurretBlock Attack, ReloadTurretBlock Reload, OverlapTurretBlock Overlap, RotationTurretBlock Rotation, LazerTurretBlock Lazer)
    : BaseSerializableTurret(Attack, Reload, Overlap, Rotation);
