namespace Game.Entity;

/// <summary>The point of an enemy's body that others aim at.</summary>
public sealed class AimTargetPoint : Component
{
    public Transform GetTransform() => Transform;
}
