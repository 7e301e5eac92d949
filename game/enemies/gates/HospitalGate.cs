namespace Game.Entity;

/// <summary>A wing whose model is authored closed; it is turned by an angle to open.</summary>
public sealed class HospitalGate : BaseGate
{
    [Authored] private readonly float _exitTargetAngle;
    [Authored] private readonly float _duration = 1;
    [Authored] private readonly Curve _curve = null!;

    public override void Open() =>
        Transform.TweenLocalAngles(new Vector3(0, _exitTargetAngle, 0), _duration, Turning.AddLocal).Ease(_curve);

    public override void ImmediatelyOpen() => Transform.LocalAngles = new Vector3(0, _exitTargetAngle, 0);
}
