/*
 * Makes the full turn towards the point, then keeps only the pitch, held between the limits if
 * they are switched on.
 */
namespace Game.Entity;

/// <summary>Changes only its pitch against its parent: a barrel.</summary>
public sealed class VerticalTurretRotator : BaseTurretRotator
{
    public override void RotateTo(Vector3 target, float speed)
    {
        var before = Transform.LocalAngles;
        TurnTowards(target, speed);
        var pitch = Transform.LocalAngles.X;

        if (rotationTurretBlock.IsVerticalLimits)
            pitch = Limit(pitch, rotationTurretBlock.MinVerticalLimit, rotationTurretBlock.MaxVerticalLimit);

        // Puts back the yaw and roll from before the turn, which changed them too.
        Transform.LocalAngles = before with { X = pitch };
    }
}
