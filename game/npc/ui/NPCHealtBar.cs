namespace Game.UI;

/// <summary>A health bar that follows a body along the ground and keeps its own height.</summary>
public sealed class NPCHealtBar : HealthBar
{
    [Authored] private readonly Transform _anchorTarget = null!;

    private Vector3 _offset;
    private float _offsetY;

    protected override void OnCreate() => (_offset, _offsetY) = (Transform.Position - _anchorTarget.Position, Transform.LocalPosition.Y);

    protected override void OnAfterFrame()
    {
        Transform.Position = _anchorTarget.Position + _offset;
        Transform.LocalPosition = Transform.LocalPosition with { Y = _offsetY };
    }
}
