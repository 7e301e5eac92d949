using Game.MVC;

namespace Game.Entity.Guns;

/// <summary>Turns the barrels as long as the character aims.</summary>
public sealed class MachineGunRotatorWeaponView(WeaponModel model, MachineGunInspector inspector) : View<WeaponModel>(model)
{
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
        _currentRotationSpeed = Maths.MoveTowards(_currentRotationSpeed, _targetRotationSpeed, inspector.MuzzleSpeedRotation / duration * seconds);
        inspector.Muzzle.LocalRotation *= Quaternion.CreateFromAxisAngle(Vector3.UnitZ, _currentRotationSpeed * seconds * Angles.ToRadians);
    }
}
