namespace Game.Entity;

/// <summary>
/// Gives a figure weight: it leans into a start, a stop and every turn, and its eyes follow the way of the object above it
/// a moment later. Put it on the figure, below what really moves.
/// </summary>
public sealed class LeansIntoMotion : Component
{
    private Vector3 _place;
    private Vector3 _settledVelocity;
    private Quaternion _rotation;

    /// <summary>How quickly it stands straight again after a change of speed.</summary>
    [Authored]
    public float Seconds { get; set; } = 0.12f;

    /// <summary>Degrees of lean for each metre a second by which its speed has just changed.</summary>
    [Authored]
    public float Degrees { get; set; } = 2.2f;

    [Authored]
    public float TurnSeconds { get; set; } = 0.045f;

    private Transform Mover => Transform.Parent!;

    protected override void OnEnable() => (_place, _settledVelocity, _rotation) = (Mover.Position, Vector3.Zero, Mover.Rotation);

    protected override void OnAfterFrame()
    {
        var seconds = World.Time.FrameDelta;

        if (seconds == 0)
            return;

        var velocity = (Mover.Position - _place) / seconds;
        _place = Mover.Position;

        // A jump to another place is no motion to lean into.
        if (velocity.Length() > 20)
            velocity = _settledVelocity;

        _settledVelocity = Vector3.Lerp(velocity, _settledVelocity, MathF.Exp(-seconds / Seconds));
        _rotation = Quaternion.Slerp(Mover.Rotation, _rotation, MathF.Exp(-seconds / TurnSeconds));
        Transform.Rotation = Lean(velocity - _settledVelocity) * _rotation;
    }

    private Quaternion Lean(Vector3 push)
    {
        var strength = push.Flat().Length();
        return strength < 0.01f
            ? Quaternion.Identity
            : Quaternion.CreateFromAxisAngle(new Vector3(push.Z, 0, -push.X) / strength, strength * Degrees * Angles.ToRadians);
    }
}
