/*
 * Holds the values of a turret whose ray hurts what it hits and slows enemies around that point.
 * Its block travels in a record with the shared ones, and Check rejects a ray or a freezing area
 * without size.
 */
namespace Game.Data;

public sealed class FreezerTurretData : TunableTurretData<FreezerSerializableTurret>
{
    [Authored] public FreezerTurretBlock Freezer { get; private set; }

    public override void Check(ContentCheck check)
    {
        base.Check(check);
        check.IsAbove0(Freezer.FreezeRadius, "it slows nothing");
        // The length sets how far the snow effect is stretched, so 0 leaves it nothing to fill.
        check.IsAbove0(Freezer.RayLength, "its snow can't be stretched along the ray");
    }

    public override FreezerSerializableTurret GetSerializableFormat() => new(Attack, Reload, Overlap, Rotation, Freezer);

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
