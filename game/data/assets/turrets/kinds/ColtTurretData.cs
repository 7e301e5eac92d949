/*
 * Holds the values of a turret that fires in volleys, barrel by barrel, and lets a remote record
 * override them. The shared blocks are applied by the base class, and SetOwnBlock adds the Colt
 * block if the record is of this kind.
 */
namespace Game.Data;

public sealed class ColtTurretData : TunableTurretData<ColtSerializableTurret>
{
    [Authored] public ColtTurretBlock Colt { get; private set; }

    public override ColtSerializableTurret GetSerializableFormat() => new(Attack, Reload, Overlap, Rotation, Colt);

    protected override void SetOwnBlock(ColtSerializableTurret own) => Colt = own.Colt;
}

/// <param name="DelayPerMuzzle">From barrel to barrel within a volley.</param>
/// <param name="DelayPerShooting">From volley to volley.</param>
public record struct ColtTurretBlock(BulletType BulletType, float DelayPerMuzzle, float DelayPerShooting, float AttackOverDelay);

public sealed record ColtSerializableTurret(
    AttackTurretBlock Attack, ReloadTurretBlock Reload, OverlapTurretBlock Overlap, RotationTurretBlock Rotation, ColtTurretBlock Colt)
    : BaseSerializableTurret(Attack, Reload, Overlap, Rotation);
