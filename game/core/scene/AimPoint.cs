namespace Game.Entity;

/// <summary>Marks a muzzle: where shots begin and where they go.</summary>
public sealed class AimPoint : Component
{
    public Vector3 GetWorldPosition => Transform.Position;

    public Quaternion GetWorldRotation => Transform.Rotation;

    public Vector3 GetForwardDirection => Transform.Forward;

    public Transform GetTransform() => Transform;
}
