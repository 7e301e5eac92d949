/*
 * Moves the bullet from the shot until it touches something or reaches its full distance. The fire
 * event starts a tween; a touch kills it, while a tween that runs to its end calls
 * CallLifeTimeOver.
 */
namespace Game.Entity;

public sealed class MotionBulletView : ContactBulletView
{
    [Authored, FillsItself] private readonly Body _bulletRb = null!;

    private Action _completed = null!;
    private Tween _motionTween;

    public override void OnInitializing()
    {
        _completed = Model.CallLifeTimeOver;
        Model.OnFire += OnFire;
        Model.OnTriggered += OnTriggered;
    }

    /// <summary>
    /// Just the flight ends here; the handlers from OnInitializing stay for the next shot.
    /// </summary>
    public override void OnUnsubscribeEvents() => _motionTween.Kill();

    private void OnFire(Vector3 shootingSpread)
    {
        _motionTween.Kill();
        _motionTween = _bulletRb.Fly(Model.Data, shootingSpread).OnDone(_completed);
    }

    private void OnTriggered() => _motionTween.Kill();
}
