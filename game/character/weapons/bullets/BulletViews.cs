/*
 * Turns the events of one bullet into damage, flight and effects. SimpleBulletController builds
 * the three views on one shared BulletModel and BulletInspector. A shot makes the model
 * interactable, starts the flight and shows the body. The first contact passes through the trigger
 * view, which hurts an enemy and raises OnTriggered; that ends the flight and hides the body.
 * OnZombieTriggered follows for enemies only and adds the blood.
 */
using Game.MVC;

namespace Game.Entity.Guns;

/// <summary>Hurts the first one whom the bullet meets.</summary>
public sealed class TriggerBulletView(BulletModel model, BulletInspector inspector) : View<BulletModel>(model)
{
    protected override void OnSubscribeEvents()
    {
        inspector.ContactTrigger.OnTargetTriggered += OnTargetTriggered;
        inspector.ContactTrigger.OnObstacleTriggered += OnObstacleTriggered;
    }

    protected override void OnUnsubscribeEvents()
    {
        inspector.ContactTrigger.OnTargetTriggered -= OnTargetTriggered;
        inspector.ContactTrigger.OnObstacleTriggered -= OnObstacleTriggered;
    }

    private void OnTargetTriggered(IEnemyDamageable enemy, Vector3 direction)
    {
        // CallTriggeredEvent and the end of the flight both clear this flag, so a contact that
        // comes later in the same shot does no damage.
        if (!Model.IsInteractable)
            return;

        enemy.ApplyDamage(Model.Damage, Model.IsCharacter);
        enemy.Push(direction);

        if (inspector.PushPower > 0)
            enemy.SinglePushToDirection(direction * inspector.PushPower);

        Model.CallTriggeredEvent();
        Model.CallZombieTriggeredEvent();
    }

    private void OnObstacleTriggered()
    {
        if (Model.IsInteractable)
            Model.CallTriggeredEvent();
    }
}

public sealed class MotionBulletView(BulletModel model, BulletInspector inspector) : View<BulletModel>(model)
{
    /// <summary>
    /// Held in a field so that each shot uses the same delegate instead of creating a new one.
    /// </summary>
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
        // Bullets are pooled and fired again, so a tween left from an earlier shot must not go on
        // moving the body.
        _motionTween.Kill();
        _motionTween = inspector.BulletRb.Fly(inspector.Data, shootingSpread).TiedTo(inspector.BulletRb.Object).OnDone(_completed);
    }

    private void OnTriggered() => _motionTween.Kill();
}

public sealed class VFXBulletView(BulletModel model, BulletInspector inspector) : View<BulletModel>(model)
{
    private const float _tailLength = 1.6f;

    protected override void OnSubscribeEvents()
    {
        Model.OnFire += OnFire;
        Model.OnTriggered += OnTriggered;
        Model.OnZombieTriggered += OnZombieTriggered;
    }

    protected override void OnUnsubscribeEvents()
    {
        Model.OnFire -= OnFire;
        Model.OnTriggered -= OnTriggered;
        Model.OnZombieTriggered -= OnZombieTriggered;
    }

    private void OnFire(Vector3 shootingSpread)
    {
        // The tail follows the bullet out of the muzzle, or it would stick through whoever fires.
        inspector.Body.Object.SetActive(true);
        // The time is length times seconds per unit: at 0.02 seconds a unit, the body grows to
        // full size in 1.6 * 0.02 = 0.032 seconds.
        inspector.Body.TweenScale(1, _tailLength * inspector.Data.DurationPerDistanceUnit, from: 0).Ease(Ease.Linear);
    }

    private void OnTriggered()
    {
        inspector.Body.Object.SetActive(false);
        inspector.ContactFX.Play();
    }

    private void OnZombieTriggered() => inspector.BloodFX.Play();
}
