namespace Game.NPCs;

/// <summary>Aims at the nearest enemy for as long as there is one in range. The views decide when to fire.</summary>
public abstract class AttackNPCState<T>(T model) : BaseGuardNPCState<T>(model) where T : NPCModel
{
    public override void Enter()
    {
        base.Enter();
        model.CallAimStartEvent();
    }

    public override void LogicUpdate()
    {
        if (model.CallOverlapEvent() is { } enemy)
            model.CallAimEvent(enemy.GetTargetPoint()?.GetTransform() ?? enemy.GetTransform());
        else
            AttackComplete();
    }

    public override void Exit()
    {
        base.Exit();
        model.CallAimCompleteEvent();
    }

    /// <summary>No enemy is left in range.</summary>
    protected abstract void AttackComplete();
}
