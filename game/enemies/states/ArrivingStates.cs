/*
 * Brings an enemy from its spawn to its path. AppearEnemyState and WaveAwaitEnemyView differ in
 * what they wait for, but both then ask for a fence scan, which PredictorEnemyView answers through
 * the model. With a fence ahead the way leads through MotionToFence and ClimbFence to PathFollow,
 * otherwise straight to PathFollow. If the scan gives no answer, the enemy stays in the state it
 * is in.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>Comes into the yard: over the fence, if there is one ahead.</summary>
public abstract class BaseArrivingEnemyState(BaseEnemyModel model, StateSwitcherEnemyView switcher, CoroutineHandler coroutineHandler)
    : BaseEnemyState(model, switcher, coroutineHandler)
{
    public override void Enter()
    {
        base.Enter();
        model.OnFenceExist += OnFenceExist;
        model.OnFenceNotExist += OnFenceNotExist;
    }

    public override void Exit()
    {
        base.Exit();
        model.OnFenceExist -= OnFenceExist;
        model.OnFenceNotExist -= OnFenceNotExist;
    }

    private void OnFenceExist() => switcher.SetState(EnemyState.MotionToFence);

    private void OnFenceNotExist()
    {
        // No climb follows on this way, so the layer that FenceClimbEnemyState sets on its exit
        // has to be set here.
        model.CallEnemyLayerSetEvent();
        switcher.SetState(EnemyState.PathFollow);
    }
}

/// <summary>Crawls out of the ground.</summary>
public sealed class AppearEnemyState(BaseEnemyModel model, StateSwitcherEnemyView switcher, CoroutineHandler coroutineHandler)
    : BaseArrivingEnemyState(model, switcher, coroutineHandler)
{
    public override void Enter()
    {
        // The base listens for the scan's answers first, so none is missed even if the enemy
        // appears and scans at once.
        base.Enter();
        model.OnAppeared += model.CallFenceScanEvent;
        model.CallAppearEvent();
        model.CallDefaultLayerSetEvent();
    }

    public override void Exit()
    {
        base.Exit();
        model.OnAppeared -= model.CallFenceScanEvent;
    }
}

/// <summary>Stands at the edge until the next wave begins.</summary>
public sealed class WaveAwaitEnemyView(BaseEnemyModel model, StateSwitcherEnemyView switcher, CoroutineHandler coroutineHandler)
    : BaseArrivingEnemyState(model, switcher, coroutineHandler)
{
    public override void Enter()
    {
        base.Enter();
        model.CallDefaultLayerSetEvent();
        // This listener is held outside the enemy, so Exit must run to release it.
        // StateSwitcherEnemyView switches to None on disabling for that reason.
        EventHolder<TerritoryEvents.OnTerritoryAttack>.AddListener(OnTerritoryAttack);
    }

    public override void Exit()
    {
        base.Exit();
        EventHolder<TerritoryEvents.OnTerritoryAttack>.RemoveListener(OnTerritoryAttack);
    }

    /// <summary>
    /// The event's data isn't looked at: an attack on whichever territory starts the scan.
    /// </summary>
    private void OnTerritoryAttack(TerritoryEvents.OnTerritoryAttack e) => model.CallFenceScanEvent();
}

/// <summary>
/// Walks to the fence that was found and starts to climb once the point is reached.
/// </summary>
public sealed class FenceMotionEnemyState(BaseEnemyModel model, StateSwitcherEnemyView switcher, CoroutineHandler coroutineHandler)
    : BaseEnemyState(model, switcher, coroutineHandler)
{
    public override void Enter()
    {
        base.Enter();
        // PredictorEnemyView casts again here and sends the enemy to the point it hits, since the
        // earlier scan told only whether there is a fence.
        model.CallMotionToFenceEvent();
        model.CallStartMotionEvent();
    }

    public override void LateLogicUpdate()
    {
        if (model.IsAITargetReachedEvent())
            switcher.SetState(EnemyState.ClimbFence);
    }

    public override void Exit()
    {
        base.Exit();
        model.CallStopMoveEvent();
    }
}

/// <summary>
/// Climbs for a fixed time from the enemy's data, not until some place is reached.
/// </summary>
public sealed class FenceClimbEnemyState(BaseEnemyModel model, StateSwitcherEnemyView switcher, CoroutineHandler coroutineHandler)
    : BaseEnemyState(model, switcher, coroutineHandler)
{
    public override void Enter()
    {
        base.Enter();
        model.CallClimbFenceEvent();
        model.CallNearFenceOverlapEvent();
        // The delay outlives this state. If the enemy dies on the fence, OnClimbed still runs, but
        // SetState then ignores the dead enemy.
        Delay(model.EnemyData.FenceClimbDuration, OnClimbed);
    }

    public override void Exit()
    {
        base.Exit();
        // Set on exit rather than in OnClimbed, so that it also happens when something else ends
        // the climb.
        model.CallEnemyLayerSetEvent();
    }

    private void OnClimbed()
    {
        // Comes before the switch, so that PhysicsEnemyView has turned the body on again when the
        // walk along the path begins.
        model.CallClimbFenceOverEvent();
        switcher.SetState(EnemyState.PathFollow);
    }
}
