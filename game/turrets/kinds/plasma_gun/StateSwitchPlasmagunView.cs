/*
 * Supplies the plasma gun's attack delay, read from its data on each access.
 */
namespace Game.Entity;

public sealed class StateSwitchPlasmagunView : PacedStateSwitchView
{
    public override float DelayBetweenAttack => ((PlasmagunTurretModel)Model).Data.Plasmagun.DelayBetweenAttack;
}
