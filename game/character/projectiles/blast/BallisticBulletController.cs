namespace Game.Entity;

/// <summary>A shell. It bursts where it lands.</summary>
public class BallisticBulletController : BlastBulletController<BallisticBulletModel, MotionBallisticView>
{
    public float DurationPerDistanceUnit => model.Data.DurationPerDistanceUnit;

    /// <param name="bulletTrajectory">From the muzzle, through the top of the arc, to the landing place.</param>
    public void Fire(Vector3[] bulletTrajectory) => model.CallFireEvent(bulletTrajectory);
}

/// <summary>A mine or a grenade. It may lie on the ground for a while.</summary>
public sealed class BallisticMinesBulletController : BallisticBulletController;
