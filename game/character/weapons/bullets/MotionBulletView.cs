/*
 * Flies the bullet with a tween that starts on OnFire and is killed on OnTriggered. A flight that
 * runs to its end calls CallLifeTimeOver, after which contacts no longer count.
 */
using Game.MVC;

namespace Game.Entity.Guns;

public sealed class MotionBulletView(BulletModel model, BulletInspector inspector) : View<BulletModel>(model)
{
    private readonly Action _completed = model.CallLifeTimeOver;
    private Tween _motionTween;

    protected override void OnSubscribeEvents()
    {
        Model.OnFire += OnFire;
        Model.OnTriggered += OnTriggered;
    }

    protected override void OnUnsubscribeEvents()
    {
        Model.OnFire -= OnFire;
        Model.OnTriggered -= OnTriggered;
    }

    private void OnFire(Vector3 shootingSpread)
    {
        // Ends what may be left of a pooled bullet's earlier flight.
        _motionTween.Kill();
        _motionTween = inspector.BulletRb.Fly(inspector.Data, shootingSpread).TiedTo(inspector.BulletRb.Object).OnDone(_completed);
    }

    private void OnTriggered() => _motionTween.Kill();
}
