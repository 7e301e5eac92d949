/*
 * Adds a bullet and the delays before and between attacks to the shared blocks.
 */
namespace Game.Data;

public sealed class PlasmagunTurretData : GeneralTurretData
{
    [Authored] public PlasmagunTurretBlock Plasmagun { get; private set; }

    public record struct PlasmagunTurretBlock(ForwardBulletController BulletPrefab, float DelayBeforeAttack, float DelayBetweenAttack);
}
