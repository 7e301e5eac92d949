namespace Game.Entity;

/// <summary>Strikes each enemy once in every period since its entry, with the damage that counted then.</summary>
public sealed class AttackDPSState(DPSTurretModel model, BaseStateSwitchView switcher, CoroutineHandler coroutineHandler)
    : ZoneProcessTurretState<DPSTurretModel>(model, switcher, coroutineHandler, TurretState.ZoneIdle)
{
    protected override Routine Seize(IEnemyDamageable enemy)
    {
        var damage = Model.Damage;

        return Routines.LoopCoroutine(Model.DPSData.DPS.DamagePerSeconds, () =>
        {
            Model.CallEnemyStruckEvent(enemy);
            enemy.ApplyDamage(damage, isCharacter: false);
        });
    }
}
