/*
 * Holds the values of the turrets that act on a zone around them: the booster, the tesla, the
 * frost emitter and the gravity well. The first three exchange their own block with the remote
 * configuration through a record, which SetOwnBlock unpacks once the shared blocks are in place.
 * The gravity well extends GeneralTurretData directly, so its own block has no part in that
 * exchange. The tesla and the frost emitter add a check on the timing of their damage.
 */
namespace Game.Data;

public sealed class BoostTurretData : TunableTurretData<BoostSerializableTurret>
{
    [Authored] public BoostTurretBlock Boost { get; private set; }

    public override BoostSerializableTurret GetSerializableFormat() => new(Attack, Reload, Overlap, Rotation, Boost);

    /// <summary>
    /// Reached only if the record is a BoostSerializableTurret; with another record type the
    /// authored factors stay as they are.
    /// </summary>
    protected override void SetOwnBlock(BoostSerializableTurret own) => Boost = own.Boost;
}

/// <summary>Factors for the character and the enemies within the zone.</summary>
/// <param name="DamageCoef">Of the damage that enemies take.</param>
public record struct BoostTurretBlock(float CharacterDamageCoef, float DamageCoef, float RecoveryCoef, float ShootingSpeedCoef);

public sealed record BoostSerializableTurret(
    AttackTurretBlock Attack, ReloadTurretBlock Reload, OverlapTurretBlock Overlap, RotationTurretBlock Rotation, BoostTurretBlock Boost)
    : BaseSerializableTurret(Attack, Reload, Overlap, Rotation);

/// <summary>The tesla.</summary>
public sealed class DPSZoneData : TunableTurretData<TeslaSerializableTurret>
{
    [Authored] public DPSTurretBlock DPS { get; private set; }

    public override void Check(ContentCheck check)
    {
        base.Check(check);
        // The check treats the value as a wait between hits, despite its name: at 0 there would be
        // no pause at all. A larger number therefore means slower damage, not stronger.
        check.IsAbove0(DPS.DamagePerSeconds, "it never stops hurting");
    }

    public override TeslaSerializableTurret GetSerializableFormat() => new(Attack, Reload, Overlap, Rotation, DPS);

    protected override void SetOwnBlock(TeslaSerializableTurret own) => DPS = own.DPS;
}

public record struct DPSTurretBlock(float DamagePerSeconds);

/// <summary>
/// Hands the four shared blocks on to the base record, so code that knows only
/// BaseSerializableTurret can still read them.
/// </summary>
public sealed record TeslaSerializableTurret(
    AttackTurretBlock Attack, ReloadTurretBlock Reload, OverlapTurretBlock Overlap, RotationTurretBlock Rotation, DPSTurretBlock DPS)
    : BaseSerializableTurret(Attack, Reload, Overlap, Rotation);

/// <summary>The frost emitter.</summary>
public sealed class FPSZoneData : TunableTurretData<FrostAroundSerializableTurret>
{
    [Authored] public FPSTurretBlock FPS { get; private set; }

    public override void Check(ContentCheck check)
    {
        base.Check(check);
        // As with the tesla, the value acts as a wait between hits, so 0.5 passes while 0 is
        // reported.
        check.IsAbove0(FPS.DamagePerSeconds, "it never stops hurting");
    }

    public override FrostAroundSerializableTurret GetSerializableFormat() => new(Attack, Reload, Overlap, Rotation, FPS);

    protected override void SetOwnBlock(FrostAroundSerializableTurret own) => FPS = own.FPS;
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
