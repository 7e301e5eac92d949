namespace Game.MiniGame;

/// <summary>Spins the barrels up during a burst, and lets them run down after it.</summary>
public sealed class MinigunMuzzleRotator : Component
{
    [Authored] private readonly ShootingController _shootingController = null!;
    [Authored] private readonly Transform _rotatePart = null!;

    /// <summary>Degrees per second.</summary>
    [Authored] private readonly float _maxRotationSpeed;

    /// <summary>Rate per second at which the speed nears its goal.</summary>
    [Authored] private readonly float _rotationAcceleration;

    private bool _isShoot;
    private float _currentRotationSpeed;

    protected override void OnCreate()
    {
        _shootingController.OnStartShoot += OnStartShoot;
        _shootingController.OnEndShoot += OnEndShoot;
    }

    protected override void OnFrame()
    {
        var seconds = World.Time.Delta;
        _currentRotationSpeed = Maths.Lerp(_currentRotationSpeed, _isShoot ? _maxRotationSpeed : 0, seconds * _rotationAcceleration);
        _rotatePart.LocalAngles += new Vector3(0, 0, seconds * _currentRotationSpeed);
    }

    protected override void OnDestroy()
    {
        _shootingController.OnStartShoot -= OnStartShoot;
        _shootingController.OnEndShoot -= OnEndShoot;
    }

    private void OnStartShoot() => _isShoot = true;

    private void OnEndShoot() => _isShoot = false;
}
