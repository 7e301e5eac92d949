namespace Game.Entity;

/// <summary>The kinds of pooled projectiles. Each has a pool of its own.</summary>
public enum BulletType { Weapon, Ballistic, Colt, Missile }

/// <summary>A shot that comes from a pool. The shooter gives it back when its life is over.</summary>
public interface IBulletSpawnable
{
    event Action<IBulletSpawnable>? OnLifeTimeOverEvent;

    Transform GetTransform();

    /// <summary>Sets the damage of a shot that comes from a turret.</summary>
    void SetDamage(int value);
}
