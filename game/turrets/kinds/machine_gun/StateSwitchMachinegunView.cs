/*
 * Paces the gun's shots by the delay in its own data.
 */
namespace Game.Entity;

public sealed class StateSwitchMachinegunView : PacedStateSwitchView
{
    public override float DelayBetweenAttack => ((MachinegunTurretModel)Model).MachinegunData.Machinegun.DelayBetweenAttack;
}
