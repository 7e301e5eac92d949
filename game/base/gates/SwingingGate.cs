/*
 * Turns a wing by an authored angle over a set time; derived wings give the final pose.
 */
namespace Game.Entity;

/// <summary>A wing that turns about its upright axis.</summary>
public abstract class SwingingGate : BaseGate
{
    [Authored] private readonly float _exitTargetAngle;
    [Authored] private readonly float _duration = 1;
    [Authored] private readonly Curve _curve = null!;

    protected Vector3 Swing => new(0, _exitTargetAngle, 0);

    /// <summary>
    /// The swing is added to the present angle: with 90 degrees, a wing at -90 ends at 0, one at 0
    /// ends at 90.
    /// </summary>
    public sealed override void Open() => Transform.TweenLocalAngles(Swing, _duration, Turning.AddLocal).Ease(_curve);
}
