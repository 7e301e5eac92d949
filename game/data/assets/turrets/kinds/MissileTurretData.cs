/*
 * Adds a bullet type, a preparation time and a delay between attacks to the shared turret blocks.
 */
namespace Game.Data;

public sealed class MissileTurretData : GeneralTurretData
{
    [Authored] public MissileTurretBlock Missile { get; private set; }

    /// <param name="AttackPreparationTime">Before each salvo.</param>
    public record struct MissileTurretBlock(BulletType BulletType, float AttackPreparationTime, float DelayBetweenAttack);
}
