namespace Game.Entity;

/// <summary>Slows each enemy while it is inside, and hurts it once in every period since its entry.</summary>
public sealed class AttackFPSState(FPSTurretModel model, BaseStateSwitchView switcher, CoroutineHandler coroutineHandler)
    : ZoneProcessTurretState<FPSTurretModel>(model, switcher, coroutineHandler, TurretState.ZoneIdle)
{
    protected override Routine Seize(IEnemyDamageable enemy)
    {
        var (frost, damage) = (Model.FPSData.FPS, Model.Damage);
        enemy.StartSlowDownEffect(frost.FreezeCoef, EffectFX.Freeze);
        return Routines.LoopCoroutine(frost.DamagePerSeconds, () => enemy.ApplyDamage(damage, isCharacter: false));
    }

    protected override void Release(IEnemyDamageable enemy) => enemy.StopSlowDownEffect(EffectFX.Freeze);
}
