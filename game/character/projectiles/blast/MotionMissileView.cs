namespace Game.Entity;

/// <summary>
/// Leaves the launcher straight ahead, and then wobbles towards its target: faster in the turn and calmer, the nearer it
/// comes. Each missile draws its speeds and its wobble once, for all its flights.
/// </summary>
public sealed class MotionMissileView : Initiable<MissileBulletModel>
{
    private const float _arrivalDistance = 0.5f;

    [Authored, FillsItself] private readonly Body _bulletRb = null!;

    /// <summary>Seconds of straight flight.</summary>
    [Authored] private readonly float _timeWithoutTracking = 1;

    /// <summary>Seconds after which it bursts wherever it is, so that none circles its target for ever.</summary>
    [Authored] private readonly float _longestFlight = 8;

    private float _moveSpeed;
    private float _rotationSpeed;
    private float _wobbleSpeed;
    private Vector2 _wobbleIntensity;

    private bool _isFlying;
    private float _flown;
    private float _wobblePhase;
    private Transform? _target;
    private PresentUse _targetLife;
    private Vector3 _targetPoint;

    public override void OnInitializing()
    {
        var (random, data) = (World.Random, Model.Data);
        var sign = random.Sign();
        _moveSpeed = Draw(data.MoveSpeed);
        _rotationSpeed = Draw(data.RotationSpeed);
        _wobbleIntensity = new Vector2(Draw(data.WobbleIntensityX), Draw(data.WobbleIntensityY)) * sign;
        _wobbleSpeed = Draw(data.WobbleSpeed);
        Model.OnFire += OnFire;

        float Draw(Vector2 range) => random.Range(range.X, range.Y);
    }

    public override void OnUnsubscribeEvents() => (_isFlying, _target) = (false, null);

    protected override void OnPhysicsStep()
    {
        if (!_isFlying)
            return;

        _flown += Clock.Step;
        Aim();

        var distance = Vector3.Distance(_bulletRb.Position, _targetPoint);

        if (distance < _arrivalDistance || _flown > _longestFlight)
            Arrive();
        else
            Fly(distance);
    }

    private void OnFire(Transform? target, Vector3 point)
    {
        (_isFlying, _flown) = (true, 0);
        (_target, _targetLife, _targetPoint) = (target, new PresentUse(target?.Object), point);
    }

    /// <summary>A dead target goes back to its pool, and soon rises elsewhere as another enemy. The missile flies to its last place.</summary>
    private void Aim()
    {
        if (_target is not null && !_targetLife.IsOver)
            _targetPoint = _target.Position;
    }

    private void Fly(float distance)
    {
        var rotation = _bulletRb.Rotation;

        if (_flown > _timeWithoutTracking)
        {
            var wanted = (_targetPoint - _bulletRb.Position).Direction() + Wobble(Model.Data.WobbleDistanceCoef.At(distance));
            rotation = Maths.RotateTowards(rotation, Maths.LookRotation(wanted), _rotationSpeed * Model.Data.RotationDistanceCoef.At(distance) * Clock.Step);
        }

        _bulletRb.RotateTo(rotation);
        _bulletRb.MoveTo(_bulletRb.Position + (Vector3.Transform(Vector3.UnitZ, rotation) * (_moveSpeed * Clock.Step)));
    }

    private Vector3 Wobble(float strength)
    {
        _wobblePhase += _wobbleSpeed * strength * Clock.Step;
        var (sin, cos) = MathF.SinCos(_wobblePhase);
        return new Vector3(sin * _wobbleIntensity.X, cos * _wobbleIntensity.Y, 0) * strength;
    }

    private void Arrive()
    {
        (_isFlying, _target) = (false, null);
        Model.CallTrajectoryCompletedEvent();
    }
}
