namespace Game.Entity;

/// <summary>What the camera follows instead of the character himself, so that it glides after him.</summary>
public sealed class CameraFocusPoint : Component
{
    public Vector3 GetWorldPosition => Transform.Position;

    public void SetPosition(Vector3 position) => Transform.Position = position;
}
