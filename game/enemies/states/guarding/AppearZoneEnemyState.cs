/*
 * Lets a guard appear on the default layer, then moves it to the enemy layer and sends it to its
 * zone.
 */
namespace Game.Entity;

public sealed class AppearZoneEnemyState(BaseEnemyModel model, StateSwitcherEnemyView switcher, CoroutineHandler coroutineHandler)
    : BaseEnemyState(model, switcher, coroutineHandler)
{
    public override void Enter()
    {
        base.Enter();
        // Has to come before CallAppearEvent, which may raise it at once.
        model.OnAppeared += OnAppeared;
        model.CallAppearEvent();
        model.CallDefaultLayerSetEvent();
    }

    public override void Exit()
    {
        base.Exit();
        model.OnAppeared -= OnAppeared;
    }

    private void OnAppeared()
    {
        model.CallEnemyLayerSetEvent();
        switcher.SetState(EnemyState.MotionToZone);
    }
}
