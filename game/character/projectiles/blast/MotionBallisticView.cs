/*
 * Flies a shell along the points it is given. OnFire starts the tween, and its end runs OnLanded,
 * which lays the body down and raises the event from which the controller times the explosion.
 */
namespace Game.Entity;

public sealed class MotionBallisticView : Initiable<BallisticBulletModel>
{
    [Authored, FillsItself] private readonly Body _bulletRb = null!;

    /// <summary>Pitch, yaw and roll after the landing.</summary>
    [Authored] private readonly Vector3 _completedRotation = new(90, 0, 0);

    private Tween _motionTween;
    private Action? _onLanded;

    public override void OnInitializing() => Model.OnFire += OnFire;

    public override void OnUnsubscribeEvents() => _motionTween.Kill();

    private void OnFire(Vector3[] points)
    {
        // Duration follows the path's length: legs of 5 and 5 at 0.1 seconds per unit take 1
        // second.
        var length = 0f;

        for (var i = 1; i < points.Length; i++)
            length += Vector3.Distance(points[i - 1], points[i]);

        _motionTween.Kill();
        _bulletRb.Transform.SetParent(null);
        // The first point is the muzzle, where the flight begins, so the path starts from the
        // second.
        _motionTween = _bulletRb
            .TweenPath(points.AsSpan(1), length * Model.Data.DurationPerDistanceUnit, new PathStyle { LookAhead = 0.01f })
            .Ease(Model.Data)
            .OnDone(_onLanded ??= OnLanded);
    }

    private void OnLanded()
    {
        _bulletRb.Transform.WorldAngles = _completedRotation;
        Model.CallTrajectoryCompletedEvent();
    }
}
