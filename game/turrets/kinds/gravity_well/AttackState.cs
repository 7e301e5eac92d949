namespace Game.Entity.GravityAOE;

/// <summary>Slows each enemy inside and pulls it to the well in every physics step. A level with damage also attacks, once for each unit of ammunition.</summary>
public sealed class AttackState(GravityAOETurretModel model, BaseStateSwitchView switcher, CoroutineHandler coroutineHandler)
    : ZoneProcessTurretState<GravityAOETurretModel>(model, switcher, coroutineHandler, TurretState.Idle)
{
    private readonly AttackPace _pace = new();

    public override void LogicUpdate()
    {
        var data = Model.GravityAOE;

        if (data.Attack.Damage > 0 && _pace.TakeTurn(Switcher.World.Time.Now, data.Reload.AmmoWastePerTime))
            Model.CallAttackEvent();
    }

    protected override Routine Seize(IEnemyDamageable enemy)
    {
        enemy.StartSlowDownEffect(Model.GravityAOE.GravityAOE.SpeedChangeCoef, EffectFX.None);
        return Routines.LoopPhysicsCoroutine(() => Pull(enemy));
    }

    protected override void Release(IEnemyDamageable enemy) => enemy.StopSlowDownEffect(EffectFX.None);

    private void Pull(IEnemyDamageable enemy) =>
        enemy.PushToDirection((Switcher.Transform.Position - enemy.GetPosition()).Direction() * (Model.GravityAOE.GravityAOE.PushForce * Clock.Step));
}
