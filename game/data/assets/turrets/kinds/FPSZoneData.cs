/*
 * Holds the frost emitter's values: how often its zone hurts and how much it slows. Both travel
 * with the shared blocks in one record, and come back through SetOwnBlock.
 */
namespace Game.Data;

/// <summary>The frost emitter.</summary>
public sealed class FPSZoneData : TunableTurretData<FrostAroundSerializableTurret>
{
    [Authored] public FPSTurretBlock FPS { get; private set; }

    public override void Check(ContentCheck check)
    {
        base.Check(check);
        // Guards only the wait between hits. FreezeCoef is a factor, so this check leaves it
        // alone.
        check.IsAbove0(FPS.DamagePerSeconds, "it never stops hurting");
    }

    public override FrostAroundSerializableTurret GetSerializableFormat() => new(Attack, Reload, Overlap, Rotation, FPS);

    protected override void SetOwnBlock(FrostAroundSerializableTurret own) => FPS = own.FPS;
}

/// <param name="FreezeCoef">Multiplies the speed of enemies in the zone.</param>
[NotBelow0]
public record struct FPSTurretBlock(float DamagePerSeconds, float FreezeCoef);

public sealed record FrostAroundSerializableTurret(
    AttackTurretBlock Attack, ReloadTurretBlock Reload, OverlapTurretBlock Overlap, RotationTurretBlock Rotation, FPSTurretBlock FPS)
    : BaseSerializableTurret(Attack, Reload, Overlap, Rotation);
