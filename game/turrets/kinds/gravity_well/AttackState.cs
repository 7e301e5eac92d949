/*
 * Runs two things while the well works: a physics loop that pulls the enemies, and a logic update
 * that paces the attacks. The attack itself is only announced here, and AttackGravityAOEView deals
 * the damage to its own set, Model.EnemiesInArea, not to the Enemies used by Pull.
 */
namespace Game.Entity.GravityAOE;

/// <summary>Slows each enemy inside and pulls it to the well in every physics step. A level with damage also attacks, once for each unit of ammunition.</summary>
public sealed class AttackState(GravityAOETurretModel model, BaseStateSwitchView switcher, CoroutineHandler coroutineHandler)
    : ZoneProcessTurretState<GravityAOETurretModel>(model, switcher, TurretState.Idle)
{
    private readonly AttackPace _pace = new();
    private Routine? _pulling;

    public override void Enter()
    {
        _pulling = coroutineHandler.LoopPhysicsCoroutine(Pull);
        base.Enter();
    }

    public override void LogicUpdate()
    {
        var data = Model.GravityAOE;

        // Damage is tested first, so a level without damage takes no turn from the pace and raises
        // no attack.
        if (data.Attack.Damage > 0 && _pace.TakeTurn(Switcher.World.Time.Now, data.Reload.AmmoWastePerTime))
            Model.CallAttackEvent();
    }

    public override void Exit()
    {
        // Exit must stop the loop that Enter started, or the pull would outlive the state.
        coroutineHandler.KillCoroutine(_pulling);
        base.Exit();
    }

    protected override void Seize(IEnemyDamageable enemy) => enemy.StartSlowDownEffect(Model.GravityAOE.GravityAOE.SpeedChangeCoef, EffectFX.None);

    protected override void Release(IEnemyDamageable enemy) => enemy.StopSlowDownEffect(EffectFX.None);

    private void Pull()
    {
        // Enemy to well, so the push points inwards. The step makes the force a rate: a PushForce
        // of 10 with a step of 0.02 gives 0.2 per step, or 10 over a second.
        foreach (var enemy in Enemies)
            enemy.PushToDirection((Switcher.Transform.Position - enemy.GetPosition()).Direction() * (Model.GravityAOE.GravityAOE.PushForce * Clock.Step));
    }
}
