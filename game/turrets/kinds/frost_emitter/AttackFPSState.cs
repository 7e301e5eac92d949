namespace Game.Entity;

/// <summary>Slows each enemy while it is inside, and hurts it once in every period.</summary>
public sealed class AttackFPSState(FPSTurretModel model, BaseStateSwitchView switcher) : PeriodicDamageZoneState<FPSTurretModel>(model, switcher)
{
    protected override float Period => Model.FPSData.FPS.DamagePerSeconds;

    protected override void Seize(IEnemyDamageable enemy)
    {
        base.Seize(enemy);
        enemy.StartSlowDownEffect(Model.FPSData.FPS.FreezeCoef, EffectFX.Freeze);
    }

    protected override void Release(IEnemyDamageable enemy)
    {
        base.Release(enemy);
        enemy.StopSlowDownEffect(EffectFX.Freeze);
    }
}
