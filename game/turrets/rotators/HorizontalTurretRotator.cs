namespace Game.Entity;

/// <summary>Turns about the vertical axis only: a turret's head.</summary>
public sealed class HorizontalTurretRotator : FreeTurretRotator
{
    public override void RotateTo(Vector3 target, float speed) => base.RotateTo(target with { Y = Transform.Position.Y }, speed);
}
