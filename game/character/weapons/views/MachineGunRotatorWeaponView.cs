/*
 * Spins the muzzle around its Z axis at a speed that a tween changes: up when aiming starts, down
 * to zero when it completes. Each late update turns the muzzle by the current speed, so it runs on
 * after aiming until the tween has slowed it.
 */
using Game.MVC;

namespace Game.Entity.Guns;

/// <summary>Turns the barrels as long as the character aims.</summary>
public sealed class MachineGunRotatorWeaponView(WeaponModel model, MachineGunInspector inspector) : View<WeaponModel>(model)
{
    private float _currentRotationSpeed;
    private Tween _rotationSpeedTween;

    private World World => inspector.Muzzle.Object.World;

    protected override void OnSubscribeEvents()
    {
        Model.OnAimStart += OnAimStart;
        Model.OnAimComplete += OnAimComplete;
        Model.OnLateUpdate += OnLateUpdate;
    }

    protected override void OnUnsubscribeEvents()
    {
        Model.OnAimStart -= OnAimStart;
        Model.OnAimComplete -= OnAimComplete;
        Model.OnLateUpdate -= OnLateUpdate;
        // The tween writes to this view's field, so it is stopped together with the subscriptions.
        _rotationSpeedTween.Kill();
    }

    private void OnAimStart() => ChangeSpeed(inspector.MuzzleSpeedRotation, inspector.FireTransitionTime);

    private void OnAimComplete() => ChangeSpeed(0, inspector.MuzzleSpeedCoolDownDuration);

    private void ChangeSpeed(float degreesPerSecond, float seconds)
    {
        // Two live tweens would both write the speed. The new one starts from the current speed,
        // so an aim broken off at 300 degrees per second slows down from 300, without a jump.
        _rotationSpeedTween.Kill();
        _rotationSpeedTween = World.Tweens.Float(_currentRotationSpeed, degreesPerSecond, seconds, speed => _currentRotationSpeed = speed)
            .Ease(inspector.TransitionCurve);
    }

    /// <summary>
    /// Frame time keeps the turn independent of the frame rate: 360 degrees per second over 0.02
    /// seconds are 7.2 degrees.
    /// </summary>
    private void OnLateUpdate() =>
        inspector.Muzzle.LocalRotation *= Quaternion.CreateFromAxisAngle(Vector3.UnitZ, _currentRotationSpeed * World.Time.FrameDelta * Angles.ToRadians);
}
