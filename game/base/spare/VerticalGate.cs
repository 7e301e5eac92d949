/*
 * Moves along local Y only: _yOffset is the height at which the opened gate ends, not a distance
 * added to where it starts.
 */
namespace Game.Entity;

/// <summary>Rises, or sinks into the ground.</summary>
public sealed class VerticalGate : BaseGate
{
    [Authored] private readonly float _yOffset;
    [Authored] private readonly float _duration = 1;
    [Authored] private readonly Curve _curve = null!;

    public override void Open() => Transform.TweenLocalY(_yOffset, _duration).Ease(_curve);

    public override void ImmediatelyOpen() => Transform.LocalPosition = Transform.LocalPosition with { Y = _yOffset };
}
