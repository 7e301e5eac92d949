namespace Game.Data;

/// <summary>The mortar.</summary>
public sealed class BallisticTurretData : TunableTurretData<BallisticSerializableTurret>
{
    [Authored] public BallisticTurretBlock Ballistic { get; private set; }

    public override BallisticSerializableTurret GetSerializableFormat() => new(Attack, Reload, Overlap, Rotation, Ballistic);

    protected override void SetOwnBlock(BallisticSerializableTurret own) => Ballistic = own.Ballistic;
}

/// <param name="BulletYOffset">Metres by which the top of the arc lies above the muzzle.</param>
public record struct BallisticTurretBlock(BulletType BulletType, float BulletYOffset, float AttackOverDelay);

public sealed record BallisticSerializableTurret(
    AttackTurretBlock Attack, ReloadTurretBlock Reload, OverlapTurretBlock Overlap, RotationTurretBlock Rotation, BallisticTurretBlock Ballistic)
    : BaseSerializableTurret(Attack, Reload, Overlap, Rotation);

public sealed class MissileTurretData : GeneralTurretData
{
    [Authored] public MissileTurretBlock Missile { get; private set; }

    /// <param name="AttackPreparationTime">Before each salvo.</param>
    public record struct MissileTurretBlock(BulletType BulletType, float AttackPreparationTime, float DelayBetweenAttack);
}

public sealed class FreezerRocketTurretData : GeneralTurretData
{
    [Authored] public FreezerRocketTurretBlock FreezerRocket { get; private set; }

    /// <param name="FirstFreezeRadius">Of the impact.</param>
    /// <param name="FreezeRadius">Of the area that stays.</param>
    /// <param name="FreezeSpeedCoef">Multiplies the speed of enemies in the area.</param>
    public record struct FreezerRocketTurretBlock(
        MissileBulletController BulletPrefab,
        float DelayBetweenAttack,
        float FirstFreezeRadius,
        float FreezeRadius,
        float FreezeSpeedCoef,
        float FreezeAreaLifetime);
}

public sealed class GasLauncherTurretData : GeneralTurretData
{
    [Authored] public GasLauncherTurretBlock GasLauncher { get; private set; }

    public override void Check(ContentCheck check)
    {
        base.Check(check);
        check.That(GasLauncher.AreaLifetime > GasLauncher.RocketAttackDelay + GasLauncher.DelayBeforeRocketAttack, "GasLauncher.AreaLifetime",
            "has to be longer than the two delays before the rockets, or the cloud is gone before they can light it.");
    }

    /// <summary>A grenade spreads gas, and rockets light it.</summary>
    /// <param name="RocketAttackDelay">From the end of the grenade to the rockets.</param>
    public record struct GasLauncherTurretBlock(
        BallisticMinesBulletController GranadeBulletPrefab,
        float DelayBeforeGranadeAttack,
        float GranadeYOffset,
        float AreaRadius,
        int AreaDamage,
        float AreaOtherExplosionDelay,
        float AreaLifetime,
        MissileBulletController RocketBulletPrefab,
        float RocketAttackDelay,
        float DelayBeforeRocketAttack,
        float DelayBeetwenRocketAttack,
        float DelayBetweenAttack);
}

public sealed class WaterMinesLauncherTurretData : GeneralTurretData
{
    [Authored] public WaterMinesLauncherTurretBlock WaterMinesLauncher { get; private set; }

    /// <param name="MinesYOffset">Lifts the point where the mine lands.</param>
    public record struct WaterMinesLauncherTurretBlock(
        BallisticMinesBulletController BulletPrefab, float DelayAfterAttack, float DelayBetweenAttack, float MinesYOffset);
}
