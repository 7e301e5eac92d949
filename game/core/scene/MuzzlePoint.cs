namespace Game.Entity;

/// <summary>A marked place and direction at the end of a barrel.</summary>
public abstract class MuzzlePoint : Component
{
    public Vector3 GetWorldPosition => Transform.Position;

    public Quaternion GetWorldRotation => Transform.Rotation;

    public Vector3 GetForwardDirection => Transform.Forward;

    public Transform GetTransform() => Transform;
}
