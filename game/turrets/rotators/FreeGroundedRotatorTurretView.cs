namespace Game.Entity;

/// <summary>Points one part at the target's feet plus the data's offset, so that a beam meets the ground behind it.</summary>
public sealed class FreeGroundedRotatorTurretView : FreeRotatorTurretView
{
    protected override Vector3 PointOf(IEnemyDamageable target) => target.GetPosition();
}
