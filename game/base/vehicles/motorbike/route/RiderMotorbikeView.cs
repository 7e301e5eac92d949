/*
 * Seats the survivor when the riding motorbike comes near him and sets him down when it rests.
 * Ride checks the distance frame by frame while the follower moves; HasRider answers the model
 * beforehand, by looking along the route ahead.
 */
namespace Game.Entity;

/// <summary>Takes the survivor along if the motorbike passes him, as it does wherever a wave is started.</summary>
public sealed class RiderMotorbikeView : MotorbikeView
{
    /// <summary>Metres from which he jumps on.</summary>
    private const float Reach = 6;

    private static readonly Vector3 _besideIt = new(1.5f, 0, 0);

    [Authored] private readonly Transform _seat = null!;
    [Authored, FillsItself] private readonly SplineFollower _follower = null!;

    [Inject] private readonly CharacterController _survivor = null!;

    private bool _isUnderWay;
    private bool _isRidden;

    public override void OnSubscribeEvents()
    {
        Model.OnMotionStart += OnMotionStart;
        Model.HasRider = HasRider;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnMotionStart -= OnMotionStart;
        Model.HasRider = null;
    }

    private bool HasRider()
    {
        if (_isRidden)
            return true;

        var path = _follower.Path!;
        // The leg ends at the first trigger ahead, or at 1, the end of the route, if there is
        // none.
        var stop = path.TriggerGroups[0].Triggers.Find(stop => stop.At > _follower.Fraction)?.At ?? 1;

        // Positions are fractions of the route, so 1 / Length is one unit of way: 0.005 on a route
        // 200 long.
        for (var at = _follower.Fraction; at < stop; at += 1 / path.Length)
        {
            if (IsInReach(path.PositionAt(at)))
                return true;
        }

        return false;
    }

    private bool IsInReach(Vector3 place) => Vector3.Distance(_survivor.GetPosition(), place) < Reach;

    private void OnMotionStart()
    {
        // A new leg can begin while the vehicle still slows down from the last one; the running
        // coroutine then simply carries on.
        if (!_isUnderWay)
            Run(Ride());
    }

    private IEnumerator<Wait> Ride()
    {
        _isUnderWay = true;

        do
        {
            if (!_isRidden && IsInReach(Transform.Position))
            {
                _isRidden = true;
                _survivor.Ride(_seat);
            }

            // At least one frame passes before IsFollowing is first read, so it doesn't matter
            // which view hears OnMotionStart first.
            yield return Wait.NextFrame;
        }
        while (_follower.IsFollowing);

        if (_isRidden)
            _survivor.GetOff(Transform.PointToWorld(_besideIt));

        _isUnderWay = _isRidden = false;
    }
}
