/*
 * Shows the bullet's body from the shot until the first contact, then plays the contact effect,
 * and the blood as well if an enemy was hit.
 */
using Game.MVC;

namespace Game.Entity.Guns;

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
        // The tail grows as the bullet leaves the muzzle, or it would stick through the shooter.
        inspector.Body.Object.SetActive(true);
        // Lasts as long as the bullet needs for 1.6 units at its set pace, so a slower bullet
        // grows its tail more slowly.
        inspector.Body.TweenScale(1, _tailLength * inspector.Data.DurationPerDistanceUnit, from: 0).Ease(Ease.Linear);
    }

    private void OnTriggered()
    {
        // Lasts until the next OnFire, which switches the body on again when the pooled bullet is
        // reused.
        inspector.Body.Object.SetActive(false);
        inspector.ContactFX.Play();
    }

    private void OnZombieTriggered() => inspector.BloodFX.Play();
}
