/*
 * Holds the values of a turret that first spreads gas with a grenade and then lights it with
 * rockets, and checks that the gas outlasts the wait.
 */
namespace Game.Data;

public sealed class GasLauncherTurretData : GeneralTurretData
{
    [Authored] public GasLauncherTurretBlock GasLauncher { get; private set; }

    public override void Check(ContentCheck check)
    {
        base.Check(check);
        // The comparison is strict: with delays of 2 and 1 seconds, a lifetime of 3 is reported
        // and 3.5 passes. An unfilled block fails as well, since 0 is not above 0.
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
        [property: NotBelow0] int AreaDamage,
        float AreaOtherExplosionDelay,
        float AreaLifetime,
        MissileBulletController RocketBulletPrefab,
        float RocketAttackDelay,
        float DelayBeforeRocketAttack,
        float DelayBeetwenRocketAttack,
        float DelayBetweenAttack);
}
