/*
 * Gives the paced switch the ballista's attack delay, read from its own model type.
 */
namespace Game.Entity;

public sealed class StateSwitchBalistaView : PacedStateSwitchView
{
    public override float DelayBetweenAttack => ((BalistaTurretModel)Model).Data.Balista.DelayBetweenAttack;
}
