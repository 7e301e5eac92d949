/*
 * Gives a machine gun its firing rhythm and its turning barrels, in two views that share the model
 * and the inspector's settings. The start of aiming sets off both: one stores the time and holds
 * fire for the first second, the other sets a target speed. After that second the pause between
 * shots moves from the starting delay towards the usual one. The barrels approach their target a
 * step per late update, and run down once aiming completes.
 */
using Game.MVC;

namespace Game.Entity.Guns;

/// <summary>Has to spin up before it fires, and gets faster with every shot.</summary>
public sealed class MachineGunBehaviourView(WeaponModel model, MachineGunInspector inspector, IReadOnlyList<Gun> guns, IPerkBonusProvider perkBonusProvider)
    : BehaviourWeaponView(model, inspector, guns, perkBonusProvider)
{
    private const float _startFireDuration = 1;

    private readonly Gun _gun = guns[0];
    private double _aimStartedAt;

    protected override void OnSubscribeEvents()
    {
        base.OnSubscribeEvents();
        Model.OnAimStart += OnAimStart;
    }

    protected override void OnUnsubscribeEvents()
    {
        base.OnUnsubscribeEvents();
        Model.OnAimStart -= OnAimStart;
    }

    protected override void OnShoot(Aim aim)
    {
        // The spin-up second is taken off, so firing counts from the first moment a shot is
        // allowed: 1.5 seconds of aiming give 0.5.
        var firing = (float)(_gun.World.Time.Now - _aimStartedAt) - _startFireDuration;

        // Leaves without setting a pause, so the next request is tested again.
        if (firing < 0)
            return;

        FireNext(aim, CalculateDamage());
        // With delays of 0.3 and 0.1 and a transition of 2 seconds, 1 second of firing gives 0.2.
        // Perks and boosts then change that blended pause.
        Model.ShootUnpossible(CalculateFrequency(
            Maths.Lerp(inspector.StartFireDelay, inspector.DelayPerBullet, firing / inspector.FireTransitionTime)));
    }

    private void OnAimStart()
    {
        _aimStartedAt = _gun.World.Time.Now;
        _gun.Audio.Clip = inspector.ShootingStartClip;
        _gun.Audio.Play();
    }
}

/// <summary>Turns the barrels as long as the character aims.</summary>
public sealed class MachineGunRotatorWeaponView(WeaponModel model, MachineGunInspector inspector) : View<WeaponModel>(model)
{
    /// <summary>
    /// Aiming changes just this target; OnLateUpdate moves the current speed after it.
    /// </summary>
    private float _targetRotationSpeed;
    private float _currentRotationSpeed;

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
    }

    private void OnAimStart() => _targetRotationSpeed = inspector.MuzzleSpeedRotation;

    private void OnAimComplete() => _targetRotationSpeed = 0;

    private void OnLateUpdate()
    {
        var seconds = inspector.Muzzle.Object.World.Time.FrameDelta;
        var duration = _targetRotationSpeed > 0 ? inspector.FireTransitionTime : inspector.MuzzleSpeedCoolDownDuration;
        // The step is measured against full speed, so a partial change takes less time: at 600
        // degrees per second and a duration of 2 seconds, speed changes by 300 each second, and
        // slowing down from 300 takes 1 second.
        _currentRotationSpeed = Maths.MoveTowards(_currentRotationSpeed, _targetRotationSpeed, inspector.MuzzleSpeedRotation / duration * seconds);
        inspector.Muzzle.LocalRotation *= Quaternion.CreateFromAxisAngle(Vector3.UnitZ, _currentRotationSpeed * seconds * Angles.ToRadians);
    }
}
