/*
 * Tips about the local X axis: Open adds _targetValue to the current angle over _duration, while
 * ImmediatelyOpen sets X to _targetValue at once.
 */
namespace Game.Entity;

/// <summary>Falls down like a drawbridge.</summary>
public sealed class FallingGate : BaseGate
{
    [Authored] private readonly float _targetValue = 90;
    [Authored] private readonly float _duration = 1;

    public override void Open() =>
        Transform.TweenLocalAngles(new Vector3(_targetValue, 0, 0), _duration, Turning.AddLocal).Ease(Ease.OutBounce);

    public override void ImmediatelyOpen() => Transform.LocalAngles = Transform.LocalAngles with { X = _targetValue };
}
