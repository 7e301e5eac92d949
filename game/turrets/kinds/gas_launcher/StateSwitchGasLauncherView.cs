/*
 * Paces the launcher's attacks by the delay in its own data.
 */
namespace Game.Entity;

public sealed class StateSwitchGasLauncherView : PacedStateSwitchView
{
    public override float DelayBetweenAttack => ((GasLauncherTurretModel)Model).Data.GasLauncher.DelayBetweenAttack;
}
