/*
 * Holds the beam's values and exchanges them with the remote configuration as one record.
 * SetOwnBlock receives the Lazer block only after the base class has applied the shared ones.
 */
namespace Game.Data;

public sealed class LazerTurretData : TunableTurretData<LazerSerializableTurret>
{
    [Authored] public LazerTurretBlock Lazer { get; private set; }

    public override LazerSerializableTurret GetSerializableFormat() => new(Attack, Reload, Overlap, Rotation, Lazer);

    protected override void SetOwnBlock(LazerSerializableTurret own) => Lazer = own.Lazer;
}

/// <param name="LaserFinalPointOffset">Added to all three coordinates of the end of the beam.</param>
public record struct LazerTurretBlock(LayerMask TargetLayer, float DamagePerSecond, float LaserFinalPointOffset);

public sealed record LazerSerializableTurret(
    AttackTurretBlock Attack, ReloadTurretBlock Reload, OverlapTurretBlock Overlap, RotationTurretBlock Rotation, LazerTurretBlock Lazer)
    : BaseSerializableTurret(Attack, Reload, Overlap, Rotation);
