namespace Game.Entity;

/// <summary>A part of a turret that follows a point frame by frame, and eases back to its resting pose.</summary>
public abstract class BaseTurretRotator : Component
{
    /// <summary>The limits, as they were when the turret was created.</summary>
    protected RotationTurretBlock rotationTurretBlock;

    private Tween _rotationTween;
    private Vector3 _defaultRotationValue;

    public void Init(RotationTurretBlock block) => (_defaultRotationValue, rotationTurretBlock) = (Transform.LocalAngles, block);

    /// <summary>Makes one frame's step of the way to a point.</summary>
    /// <param name="speed">Times the frame's seconds, the share of the remaining turn that the step makes.</param>
    public abstract void RotateTo(Vector3 target, float speed);

    public void RotateToDefault() => ReturnTo(_defaultRotationValue);

    /// <summary>Returns only the pitch to rest.</summary>
    public void RotateVerticalToDefault() => ReturnTo(Transform.LocalAngles with { X = _defaultRotationValue.X });

    public void KillDefaultRotation() => _rotationTween.Kill();

    protected void TurnTowards(Vector3 target, float speed) =>
        Transform.Rotation = Maths.Blend(Transform.Rotation, Maths.LookRotation(target - Transform.Position), World.Time.Delta * speed);

    /// <summary>Holds an angle between limits that are signed degrees.</summary>
    protected static float Limit(float angle, float min, float max) => Math.Clamp(Angles.Difference(0, angle), min, max);

    private void ReturnTo(Vector3 angles)
    {
        var settings = GameConfig.Instance.Turret.TurretAnimation;
        _rotationTween.Kill();
        _rotationTween = Transform.TweenLocalAngles(angles, settings.DefaultRotationDuration).Ease(settings.DefaultRotationCurve);
    }
}
