/*
 * Each round waits, takes a projectile from the world's pool at this object's place and rotation,
 * and fires it in the way its type needs; the projectile goes back to the pool when it reports
 * that its lifetime is over.
 */
namespace Dev;

/// <summary>Fires one kind of projectile on the shooting range, again and again, at the target before it.</summary>
public sealed class Launcher : Component
{
    [Authored] private readonly IBulletSpawnable _projectile = null!;
    [Authored] private readonly StrawMan _target = null!;
    [Authored] private readonly float _pause = 2;

    protected override void OnStart() => Run(Fire());

    private IEnumerator<Wait> Fire()
    {
        while (true)
        {
            yield return Wait.Seconds(_pause);
            var shot = World.Pools.Take(_projectile, Transform.Position, Transform.Rotation);
            // Subscribed before firing, so that the end of the lifetime can't be missed.
            shot.OnLifeTimeOverEvent += over => World.Pools.GiveBack(over);
            Fire(shot);
        }
    }

    private void Fire(IBulletSpawnable shot)
    {
        var (muzzle, goal) = (Transform.Position, _target.GetPosition());

        switch (shot)
        {
            case BaseContactBulletController bullet:
                bullet.Fire();
                break;
            case BallisticBulletController shell:
                // The middle point is raised by four to make an arc: from (0, 1, 0) to (10, 1, 0)
                // it is (5, 5, 0).
                shell.Fire([muzzle, ((muzzle + goal) / 2) + new Vector3(0, 4, 0), goal]);
                break;
            case MissileBulletController missile:
                missile.Fire(_target.GetTransform());
                break;
        }
    }
}
