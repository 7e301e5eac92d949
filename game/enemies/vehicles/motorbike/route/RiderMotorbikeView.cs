/*
 * Puts the survivor on the seat when the motion starts and sets him down when the spline follower
 * stops. The model can ask through HasRider whether somebody rides or stands near enough.
 */
namespace Game.Entity;

/// <summary>Takes the survivor along if he is near when the motorbike sets off.</summary>
public sealed class RiderMotorbikeView : MotorbikeView
{
    private const float Reach = 9;

    private static readonly Vector3 _besideIt = new(1.5f, 0, 0);

    [Authored] private readonly Transform _seat = null!;
    [Authored, FillsItself] private readonly SplineFollower _follower = null!;

    [Inject] private readonly CharacterController _survivor = null!;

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

    /// <summary>
    /// During the ride the distance no longer matters.
    /// </summary>
    private bool HasRider() => _isRidden || Vector3.Distance(_survivor.GetPosition(), Transform.Position) < Reach;

    private void OnMotionStart()
    {
        // A start during a ride must not begin a second routine.
        if (!_isRidden && HasRider())
            Run(Ride());
    }

    private IEnumerator<Wait> Ride()
    {
        _isRidden = true;
        _survivor.Ride(_seat);

        // Waits a frame before the first look, as the follower may not be moving yet when the
        // motion start is raised.
        do
            yield return Wait.NextFrame;
        while (_follower.IsFollowing);

        // The point is local to the motorbike, 1.5 to its side however it has turned.
        _survivor.GetOff(Transform.PointToWorld(_besideIt));
        _isRidden = false;
    }
}
