/*
 * Pairs requests, answered through a callback, with returns that hand the object back.
 */
namespace Game.Events;

/// <summary>Shooters and spawners ask for pooled things here; the answer comes before the raise returns.</summary>
public static class PoolEvents
{
    public static class Ammo
    {
        public abstract record OnAmmoRequest<T>(BulletType BulletType, Action<T?>? OnRequest);
        public abstract record OnAmmoReturn<T>(BulletType BulletType, T Ammo);

        /// <summary>
        /// With no listener the callback never runs, so the caller must be ready for no answer as
        /// well as for null.
        /// </summary>
        public sealed record OnBulletRequest(BulletType BulletType, Action<IBulletSpawnable?>? OnRequest)
            : OnAmmoRequest<IBulletSpawnable>(BulletType, OnRequest);

        /// <summary>
        /// Names the type because the shot's interface doesn't tell which pool it belongs to.
        /// </summary>
        public sealed record OnBulletReturn(BulletType BulletType, IBulletSpawnable Ammo)
            : OnAmmoReturn<IBulletSpawnable>(BulletType, Ammo);
    }

    public static class Enemy
    {
        public sealed record OnEnemyRequest(EnemyType EnemyType, Action<IWaveSpawner?>? OnRequest);
        /// <summary>
        /// Same shape as OnEnemyRequest, but a separate type and so heard by separate listeners.
        /// </summary>
        public sealed record OnEnemySimpleRequest(EnemyType EnemyType, Action<IWaveSpawner?>? OnRequest);
        public sealed record OnEnemyReturn(EnemyType Type, IWaveSpawner Enemy);
    }
}
