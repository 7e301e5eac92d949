/*
 * Holds the tesla's single value of its own beside the shared blocks, passes both on as a record
 * and takes them back from one.
 */
namespace Game.Data;

/// <summary>The tesla.</summary>
public sealed class DPSZoneData : TunableTurretData<TeslaSerializableTurret>
{
    [Authored] public DPSTurretBlock DPS { get; private set; }

    public override void Check(ContentCheck check)
    {
        base.Check(check);
        // The value is a wait between hits rather than an amount, so 0 would leave no pause.
        check.IsAbove0(DPS.DamagePerSeconds, "it never stops hurting");
    }

    public override TeslaSerializableTurret GetSerializableFormat() => new(Attack, Reload, Overlap, Rotation, DPS);

    protected override void SetOwnBlock(TeslaSerializableTurret own) => DPS = own.DPS;
}

public record struct DPSTurretBlock(float DamagePerSeconds);

public sealed record TeslaSerializableTurret(
    AttackTurretBlock Attack, ReloadTurretBlock Reload, OverlapTurretBlock Overlap, RotationTurretBlock Rotation, DPSTurretBlock DPS)
    : BaseSerializableTurret(Attack, Reload, Overlap, Rotation);
