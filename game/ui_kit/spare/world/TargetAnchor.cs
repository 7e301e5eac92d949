namespace Game.Components;

/// <summary>Follows another object at the offset that it has at its creation.</summary>
public sealed class TargetAnchor : Component
{
    [Authored] private readonly Transform _targetTr = null!;

    private Vector3 _positionDifference;

    protected override void OnCreate() => _positionDifference = _targetTr.Position - Transform.Position;

    protected override void OnAfterFrame() => Transform.Position = _targetTr.Position - _positionDifference;
}
