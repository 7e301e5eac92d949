namespace Game.Entity;

/// <summary>Turns and tips towards a point. Only its yaw can be limited.</summary>
public class FreeTurretRotator : BaseTurretRotator
{
    public override void RotateTo(Vector3 target, float speed)
    {
        TurnTowards(target, speed);

        if (!rotationTurretBlock.IsHorizontalLimits)
            return;

        var angles = Transform.LocalAngles;
        Transform.LocalAngles = angles with { Y = Limit(angles.Y, rotationTurretBlock.MinHorizontalLimit, rotationTurretBlock.MaxHorizontalLimit) };
    }
}
