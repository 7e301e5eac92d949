/*
 * Holds the flamethrower's values for the flame itself and for the burning that follows it. They
 * can be exchanged as a record with the remote configuration, and Check tests both intervals and
 * the reach of the flame.
 */
namespace Game.Data;

public sealed class FlamethrowerTurretData : TunableTurretData<FlamethrowerSerializableTurret>
{
    [Authored] public FlamethowerTurretBlock Flamethrower { get; private set; }

    public override void Check(ContentCheck check)
    {
        base.Check(check);
        check.IsAbove0(Flamethrower.MainDamagePerTime, "the flame never stops hurting");
        // Burning has its own interval, apart from that of the flame, so each needs its own check.
        check.IsAbove0(Flamethrower.BurningPerDelay, "burning never stops hurting");
        // Equal values are allowed: a range of 10 accepts an offset of 10 but not 9.
        check.That(Flamethrower.DamageOverlapDistanceOffset >= Overlap.OverlapRadius, "Flamethrower.DamageOverlapDistanceOffset",
            "has to be at least the range, or it burns its fuel at enemies that it can't reach.");
    }

    public override FlamethrowerSerializableTurret GetSerializableFormat() => new(Attack, Reload, Overlap, Rotation, Flamethrower);

    /// <summary>
    /// The whole block is overwritten, so the record must also hold the layer and the burning
    /// values.
    /// </summary>
    protected override void SetOwnBlock(FlamethrowerSerializableTurret own) => Flamethrower = own.Flamethower;
}

/// <summary>An enemy in the flame is hurt every <c>MainDamagePerTime</c> seconds, and burns on when it has left it.</summary>
/// <param name="DamageOverlapSpeed">How fast the dangerous space grows along the flame.</param>
[NotBelow0]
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
