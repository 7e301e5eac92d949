/*
 * Fires either at a moving target, sending its present position along, or at a fixed point with no
 * target.
 */
namespace Game.Entity;

public sealed class MissileBulletController : BlastBulletController<MissileBulletModel, MotionMissileView>
{
    public void Fire(Transform target) => model.CallFireEvent(target, target.Position);

    public void Fire(Vector3 target) => model.CallFireEvent(null, target);
}
