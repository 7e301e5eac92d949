namespace Game.Entity;

/// <summary>A moving part of a gate. Angles are in degrees.</summary>
public abstract class BaseGate : Component
{
    public abstract void Open();

    /// <summary>Shows it as <see cref="Open"/> leaves it.</summary>
    public abstract void ImmediatelyOpen();
}

/// <summary>Falls down like a drawbridge.</summary>
public sealed class FallingGate : BaseGate
{
    [Authored] private readonly float _targetValue = 90;
    [Authored] private readonly float _duration = 1;

    public override void Open() =>
        Transform.TweenLocalAngles(new Vector3(_targetValue, 0, 0), _duration, Turning.AddLocal).Ease(Ease.OutBounce);

    public override void ImmediatelyOpen() => Transform.LocalAngles = Transform.LocalAngles with { X = _targetValue };
}

/// <summary>A wing that is made open, and stands closed at an angle.</summary>
public sealed class Gate : BaseGate
{
    [Authored] private readonly float _exitTargetAngle;
    [Authored] private readonly float _duration = 1;
    [Authored] private readonly Curve _curve = null!;

    public override void Open() =>
        Transform.TweenLocalAngles(new Vector3(0, _exitTargetAngle, 0), _duration, Turning.AddLocal).Ease(_curve);

    public override void ImmediatelyOpen() => Transform.LocalAngles = Vector3.Zero;
}

/// <summary>A wing that is made closed.</summary>
public sealed class HospitalGate : BaseGate
{
    [Authored] private readonly float _exitTargetAngle;
    [Authored] private readonly float _duration = 1;
    [Authored] private readonly Curve _curve = null!;

    public override void Open() =>
        Transform.TweenLocalAngles(new Vector3(0, _exitTargetAngle, 0), _duration, Turning.AddLocal).Ease(_curve);

    public override void ImmediatelyOpen() => Transform.LocalAngles = new Vector3(0, _exitTargetAngle, 0);
}

/// <summary>Rises, or sinks into the ground.</summary>
public sealed class VerticalGate : BaseGate
{
    [Authored] private readonly float _yOffset;
    [Authored] private readonly float _duration = 1;
    [Authored] private readonly Curve _curve = null!;

    public override void Open() => Transform.TweenLocalY(_yOffset, _duration).Ease(_curve);

    public override void ImmediatelyOpen() => Transform.LocalPosition = Transform.LocalPosition with { Y = _yOffset };
}
