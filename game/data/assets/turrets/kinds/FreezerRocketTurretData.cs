namespace Game.Data;

public sealed class FreezerRocketTurretData : GeneralTurretData
{
    [Authored] public FreezerRocketTurretBlock FreezerRocket { get; private set; }

    /// <param name="FirstFreezeRadius">Of the impact.</param>
    /// <param name="FreezeRadius">Of the area that stays.</param>
    /// <param name="FreezeSpeedCoef">Multiplies the speed of enemies in the area.</param>
    [NotBelow0]
    public record struct FreezerRocketTurretBlock(
        MissileBulletController BulletPrefab,
        float DelayBetweenAttack,
        float FirstFreezeRadius,
        float FreezeRadius,
        float FreezeSpeedCoef,
        float FreezeAreaLifetime);
}
