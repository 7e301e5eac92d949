/*
 * Supplies the water mines' attack delay; the cast demands their own model.
 */
namespace Game.Entity;

public sealed class StateSwitchWaterMinesLauncherView : PacedStateSwitchView
{
    public override float DelayBetweenAttack => ((WaterMinesLauncherTurretModel)Model).Data.WaterMinesLauncher.DelayBetweenAttack;
}
