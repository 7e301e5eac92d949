namespace Game.Entity;

/// <summary>Strikes each enemy inside with a bolt, once in every period.</summary>
public sealed class AttackDPSState(DPSTurretModel model, BaseStateSwitchView switcher) : PeriodicDamageZoneState<DPSTurretModel>(model, switcher)
{
    protected override float Period => Model.DPSData.DPS.DamagePerSeconds;

    protected override void Hit(IEnemyDamageable enemy, int damage)
    {
        Model.CallEnemyStruckEvent(enemy);
        base.Hit(enemy, damage);
    }
}
