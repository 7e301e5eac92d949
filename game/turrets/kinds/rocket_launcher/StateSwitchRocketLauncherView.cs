/*
 * Supplies the rocket launcher's attack delay; the cast fails for any other model.
 */
namespace Game.Entity;

public sealed class StateSwitchRocketLauncherView : PacedStateSwitchView
{
    public override float DelayBetweenAttack => ((RocketLauncherTurretModel)Model).RocketLauncherData.RocketLauncher.DelayBetweenAttack;
}
