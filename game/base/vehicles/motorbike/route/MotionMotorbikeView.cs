namespace Game.Entity;

/// <summary>
/// Rides along the route. Each stop has a trigger that calls <see cref="VehicleController{T, K}.StopMotion"/>; the vehicle
/// slows down from there, and comes to rest a fixed way behind it.
/// </summary>
public sealed class MotionMotorbikeView : MotorbikeView
{
    /// <summary>From a trigger to where the vehicle comes to rest, as a share of the route.</summary>
    private const float StopOffset = 0.025f;

    [Authored, FillsItself] private readonly SplineFollower _follower = null!;
    [Authored, FillsItself] private readonly Collider _body = null!;

    private Bounds _departure;
    private Tween _modifySpeedTween;

    public override void OnSubscribeEvents()
    {
        Model.OnMotionStart += OnMotionStart;
        Model.OnMotionStop += OnMotionStop;
        Model.OnMotionProgressSet += OnMotionProgressSet;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnMotionStart -= OnMotionStart;
        Model.OnMotionStop -= OnMotionStop;
        Model.OnMotionProgressSet -= OnMotionProgressSet;
    }

    private void OnMotionStart()
    {
        // A vehicle that is still slowing down picks up speed from what it has.
        if (!_follower.IsFollowing)
            (_departure, _follower.Speed) = (_body.Bounds, 0);

        _follower.IsFollowing = true;
        ChangeSpeed(GameConfig.Instance.Motorbike.Motion.Speed);
    }

    private void OnMotionStop() => ChangeSpeed(0).OnDone(Rest);

    private void Rest()
    {
        _follower.IsFollowing = false;
        RescanWays();
    }

    private void OnMotionProgressSet(int index)
    {
        _departure = _body.Bounds;

        // Saved games may remember a stop that the route no longer has.
        var stops = _follower.Path!.TriggerGroups[0].Triggers;
        _follower.Fraction = stops[Math.Min(index, stops.Count - 1)].At + StopOffset;
        RescanWays();
    }

    private Tween ChangeSpeed(float speed)
    {
        var motion = GameConfig.Instance.Motorbike.Motion;
        _modifySpeedTween.Kill();
        return _modifySpeedTween = World.Tweens.Value(
            _follower, static follower => follower.Speed, static (follower, value) => follower.Speed = value, speed, motion.ModifySpeedDuration)
            .Ease(motion.ModifySpeedCurve);
    }

    /// <summary>Frees the ways through the place where it stood.</summary>
    private void RescanWays()
    {
        AIHandler.Rescan(_departure);
        AIHandler.Rescan(_body.Bounds);
    }
}
