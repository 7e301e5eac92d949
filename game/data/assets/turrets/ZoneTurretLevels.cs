namespace Game.Data;

public sealed class BoostTurretData : GeneralTurretData
{
    [Authored] public BoostTurretBlock Boost { get; private set; }

    public override BaseSerializableTurret GetSerializableFormat() => new BoostSerializableTurret(Attack, Reload, Overlap, Rotation, Boost);

    public override void SetSerializableFormat(BaseSerializableTurret record)
    {
        base.SetSerializableFormat(record);
        Boost = record is BoostSerializableTurret own ? own.Boost : Boost;
    }
}

/// <summary>Factors for everybody within the zone.</summary>
/// <param name="DamageCoef">Of the damage that enemies take.</param>
public record struct BoostTurretBlock(float CharacterDamageCoef, float DamageCoef, float RecoveryCoef, float ShootingSpeedCoef);

public sealed record BoostSerializableTurret(
    AttackTurretBlock Attack, ReloadTurretBlock Reload, OverlapTurretBlock Overlap, RotationTurretBlock Rotation, BoostTurretBlock Boost)
    : BaseSerializableTurret(Attack, Reload, Overlap, Rotation);

/// <summary>The tesla.</summary>
public sealed class DPSZoneData : GeneralTurretData
{
    [Authored] public DPSTurretBlock DPS { get; private set; }

    public override void Check(ContentCheck check)
    {
        base.Check(check);
        check.IsAbove0(DPS.DamagePerSeconds, "it never stops hurting");
    }

    public override BaseSerializableTurret GetSerializableFormat() => new TeslaSerializableTurret(Attack, Reload, Overlap, Rotation, DPS);

    public override void SetSerializableFormat(BaseSerializableTurret record)
    {
        base.SetSerializableFormat(record);
        DPS = record is TeslaSerializableTurret own ? own.DPS : DPS;
    }
}

public record struct DPSTurretBlock(float DamagePerSeconds);

public sealed record TeslaSerializableTurret(
    AttackTurretBlock Attack, ReloadTurretBlock Reload, OverlapTurretBlock Overlap, RotationTurretBlock Rotation, DPSTurretBlock DPS)
    : BaseSerializableTurret(Attack, Reload, Overlap, Rotation);

/// <summary>The frost emitter.</summary>
public sealed class FPSZoneData : GeneralTurretData
{
    [Authored] public FPSTurretBlock FPS { get; private set; }

    public override void Check(ContentCheck check)
    {
        base.Check(check);
        check.IsAbove0(FPS.DamagePerSeconds, "it never stops hurting");
    }

    public override BaseSerializableTurret GetSerializableFormat() => new FrostAroundSerializableTurret(Attack, Reload, Overlap, Rotation, FPS);

    public override void SetSerializableFormat(BaseSerializableTurret record)
    {
        base.SetSerializableFormat(record);
        FPS = record is FrostAroundSerializableTurret own ? own.FPS : FPS;
    }
}

/// <param name="FreezeCoef">Multiplies the speed of enemies in the zone.</param>
public record struct FPSTurretBlock(float DamagePerSeconds, float FreezeCoef);

public sealed record FrostAroundSerializableTurret(
    AttackTurretBlock Attack, ReloadTurretBlock Reload, OverlapTurretBlock Overlap, RotationTurretBlock Rotation, FPSTurretBlock FPS)
    : BaseSerializableTurret(Attack, Reload, Overlap, Rotation);

/// <summary>The gravity well.</summary>
public sealed class GravityAOEZoneData : GeneralTurretData
{
    [Authored] public GravityAOETurretBlock GravityAOE { get; private set; }

    /// <param name="SpeedChangeCoef">Multiplies the speed of enemies in the zone.</param>
    public record struct GravityAOETurretBlock(float PushForce, float SpeedChangeCoef);
}
