namespace Game.Entity;

/// <summary>The muzzle at which projectiles begin.</summary>
public sealed class FirePoint : MuzzlePoint
{
    /// <summary>A pooled copy of a projectile at the muzzle, ready to be fired. It goes back by itself, also if the turret is gone by then.</summary>
    /// <param name="onLifeOver">Hears of its end while it still lies where its flight has ended.</param>
    public T Load<T>(T template, int damage, Action<IBulletSpawnable>? onLifeOver = null) where T : Component, IBulletSpawnable
    {
        var shot = World.Pools.Take(template, GetWorldPosition, GetWorldRotation);
        shot.SetDamage(damage);
        shot.OnLifeTimeOverEvent += onLifeOver;
        shot.OnLifeTimeOverEvent += GiveBack;
        return shot;
    }

    private static void GiveBack(IBulletSpawnable shot) => ((Component)shot).World.Pools.GiveBack(shot);
}
