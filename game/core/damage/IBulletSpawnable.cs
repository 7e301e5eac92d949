namespace Game.Entity;

/// <summary>A shot that comes from a pool. Whoever has fired it gives it back when its life is over.</summary>
public interface IBulletSpawnable
{
    event Action<IBulletSpawnable>? OnLifeTimeOverEvent;
}
