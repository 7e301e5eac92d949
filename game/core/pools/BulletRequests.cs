/*
 * Lets callers get and return bullets by BulletType alone, without knowing a pool's concrete
 * controller. Each sealed request builds its own pool and pairs it with one type; BulletRequester
 * walks its list and passes the call to the first match. Lending and taking back both end in
 * BasePoolObject, which keeps the resting bullets.
 */
namespace Game.Pool;

/// <summary>A pool of bullets, for those who know no more than a type.</summary>
public interface IBulletRequest
{
    /// <summary>
    /// Null when an empty pool can't grow, as with an ExpandCount of 0. A bullet comes switched off
    /// and must be activated by the taker.
    /// </summary>
    IBulletSpawnable? GetBullet();

    void SetEnemy(IBulletSpawnable spawnable);

    bool IsType(BulletType type);
}

public abstract class BulletPoolRequest<T, C>(BulletType bulletType, BasePoolObject<T, C> bulletPool) : IBulletRequest
    where T : BasePoolObjectData<C>
    where C : Component, IBulletSpawnable
{
    public IBulletSpawnable? GetBullet() => bulletPool.GetPooledObject();

    /// <summary>
    /// The pool holds only C, so a bullet of another class fails at the cast with
    /// InvalidCastException and never enters the queue.
    /// </summary>
    public void SetEnemy(IBulletSpawnable spawnable) => bulletPool.SetPooledObject((C)spawnable);

    public bool IsType(BulletType type) => type == bulletType;
}

/// <summary>
/// Creating the request already creates the pool, whose constructor spawns the first bullets or
/// schedules them.
/// </summary>
public sealed class WeaponBulletRequest(WeaponBulletPoolData data, PoolParent parent, InjectFabricaMethod fabrica)
    : BulletPoolRequest<WeaponBulletPoolData, WeaponBulletController>(BulletType.Weapon, new WeaponBulletPoolObject(data, parent, fabrica));

public sealed class BallisticBulletRequest(BallisticBulletPoolData data, PoolParent parent, InjectFabricaMethod fabrica)
    : BulletPoolRequest<BallisticBulletPoolData, BallisticBulletController>(BulletType.Ballistic, new BallisticBulletPoolObject(data, parent, fabrica));

public sealed class ColtBulletRequest(ColtBulletPoolData data, PoolParent parent, InjectFabricaMethod fabrica)
    : BulletPoolRequest<ColtBulletPoolData, ColtBulletController>(BulletType.Colt, new ColtBulletPoolObject(data, parent, fabrica));

public sealed class MissileBulletRequest(MissileBulletPoolData data, PoolParent parent, InjectFabricaMethod fabrica)
    : BulletPoolRequest<MissileBulletPoolData, MissileBulletController>(BulletType.Missile, new MissileBulletPoolObject(data, parent, fabrica));

/// <summary>Finds the pool for a type of bullet; the first one counts.</summary>
public sealed class BulletRequester(IReadOnlyList<IBulletRequest> bulletRequests)
{
    /// <summary>Hands over a bullet inside the call, or nothing if the pool fails.</summary>
    public void Apply(BulletType type, Action<IBulletSpawnable?>? onGet) => onGet?.Invoke(Find(type).GetBullet());

    /// <summary>
    /// Pass the type the bullet was requested with, since that alone picks the pool.
    /// </summary>
    public void Return(BulletType type, IBulletSpawnable bullet) => Find(type).SetEnemy(bullet);

    private IBulletRequest Find(BulletType type)
    {
        for (var i = 0; i < bulletRequests.Count; i++)
        {
            if (bulletRequests[i].IsType(type))
                return bulletRequests[i];
        }

        // An unknown type is a setup error, so it throws, while null is left to mean that a pool
        // failed.
        throw new InvalidOperationException($"No pool keeps bullets of type {type}. Give one to the {nameof(PoolProvider)}.");
    }
}
