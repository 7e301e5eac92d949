/*
 * Carries the character through a ride by making him a child of the seat with his physics off.
 * OnRide and OnRideOver both go through JumpTo, which tweens his local pose in the new parent's
 * space. Stand is the one way back to normal: it runs when the jump down ends, or at once on death
 * or when he is set elsewhere. _isRiding stays true until then, so the jump down can still be cut
 * short.
 */
namespace Game.Entity;

/// <summary>Seats him on a vehicle: he jumps on, is carried along, and jumps off again. Meanwhile nothing can touch him.</summary>
public sealed class RideCharacterView : CharacterView
{
    /// <summary>
    /// A jump over 2 m lasts 0.3 + 2 * 0.05 = 0.4 s.
    /// </summary>
    private const float JumpSeconds = 0.3f;
    private const float JumpSecondsPerMetre = 0.05f;
    private const float JumpHeight = 0.8f;

    [Authored, FillsItself] private readonly Body _body = null!;
    [Authored, FillsItself] private readonly CapsuleCollider _collider = null!;
    [Authored, FillsItself] private readonly Animator _animator = null!;

    private bool _isRiding;
    /// <summary>
    /// His parent before the ride, read before JumpTo changes it. With null, the place to land on
    /// is used as it is, in world space.
    /// </summary>
    private Transform? _ground;
    private Tween _jump;

    public override void OnSubscribeEvents()
    {
        Model.OnRide += OnRide;
        Model.OnRideOver += OnRideOver;
        Model.OnSetTo += OnSetTo;
        Model.OnHealthOver += OnHealthOver;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnRide -= OnRide;
        Model.OnRideOver -= OnRideOver;
        Model.OnSetTo -= OnSetTo;
        Model.OnHealthOver -= OnHealthOver;
        _jump.Kill();
    }

    private void OnRide(Transform seat)
    {
        (_isRiding, _ground) = (true, Transform.Parent);
        _body.Enabled = _collider.Enabled = false;
        _animator.Play("Ride");
        JumpTo(seat, Vector3.Zero, Quaternion.Identity);
    }

    private void OnRideOver(Vector3 place)
    {
        if (!_isRiding)
            return;

        _animator.Play("Idle");
        JumpTo(_ground, _ground?.PointFromWorld(place) ?? place, Transform.Rotation).OnDone(Stand);
    }

    // Whoever is put elsewhere has left the vehicle.
    private void OnSetTo(Vector3 position)
    {
        if (!_isRiding)
            return;

        _animator.Play("Idle");
        Stand();
    }

    private void OnHealthOver()
    {
        if (_isRiding)
            Stand();
    }

    /// <summary>
    /// The tween is killed first so that it can't write to the pose any more, and the model hears
    /// last, when he is upright and his body and collider work again.
    /// </summary>
    private void Stand()
    {
        _isRiding = false;
        _jump.Kill();
        Transform.SetParent(_ground);
        Transform.Rotation = Maths.LookRotation(Transform.Forward.Flat());
        _body.Enabled = _collider.Enabled = true;
        Model.CallProceedToCompletedEvent();
    }

    /// <summary>Jumps to a pose in the space of a parent that may move meanwhile.</summary>
    private Tween JumpTo(Transform? parent, Vector3 place, Quaternion turn)
    {
        // The parent changes before the start pose is read, because start and end must be in the
        // same space.
        Transform.SetParent(parent);
        var (start, startTurn) = (Transform.LocalPosition, Transform.LocalRotation);
        var seconds = JumpSeconds + (Vector3.Distance(start, place) * JumpSecondsPerMetre);
        _jump.Kill();

        return _jump = World.Tweens.Float(0, 1, seconds, part =>
        {
            // The added height is a parabola: 0 at both ends, 0.6 m at a quarter of the way and
            // the full 0.8 m at half.
            Transform.LocalPosition = Vector3.Lerp(start, place, part) + (Vector3.UnitY * (4 * JumpHeight * part * (1 - part)));
            Transform.LocalRotation = Quaternion.Slerp(startTurn, turn, part);
        });
    }
}
