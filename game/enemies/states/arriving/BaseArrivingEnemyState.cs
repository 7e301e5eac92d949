/*
 * Turns the answer to a fence scan into the next state: MotionToFence if there is a fence,
 * PathFollow if not. Derived states choose when to call CallFenceScanEvent, which has to happen
 * between Enter and Exit, while the handlers are subscribed.
 */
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
        // The way over a fence sets this layer when the climb ends; without a fence it has to
        // happen here.
        model.CallEnemyLayerSetEvent();
        switcher.SetState(EnemyState.PathFollow);
    }
}
