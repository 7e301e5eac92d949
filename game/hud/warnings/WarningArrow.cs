namespace Game.UI;

public sealed class WarningArrow : Component
{
    /// <summary>Turns the picture's upper side this way, which is away from the enemies: its point has to be at the bottom.</summary>
    public void SetLocalPosition(Vector2 direction) =>
        Transform.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.Atan2(-direction.X, direction.Y));
}
