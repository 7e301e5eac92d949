/*
 * Lets a wave enemy appear and then scans for a fence; the base class turns the answer into the
 * next state.
 */
namespace Game.Entity;

/// <summary>Crawls out of the ground.</summary>
public sealed class AppearEnemyState(BaseEnemyModel model, StateSwitcherEnemyView switcher, CoroutineHandler coroutineHandler)
    : BaseArrivingEnemyState(model, switcher, coroutineHandler)
{
    public override void Enter()
    {
        base.Enter();
        model.OnAppeared += model.CallFenceScanEvent;
        model.CallAppearEvent();
        model.CallDefaultLayerSetEvent();
    }

    public override void Exit()
    {
        base.Exit();
        // This delegate equals the one added in Enter, by target and method, so it removes it.
        model.OnAppeared -= model.CallFenceScanEvent;
    }
}
