/*
 * Adds the bullet and firing delay of the machine gun to the shared turret blocks.
 */
namespace Game.Data;

public sealed class MachinegunTurretData : GeneralTurretData
{
    [Authored] public MachinegunTurretBlock Machinegun { get; private set; }

    public record struct MachinegunTurretBlock(ForwardBulletController BulletPrefab, float DelayBetweenAttack);
}
