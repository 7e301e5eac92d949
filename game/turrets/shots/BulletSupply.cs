using Game.Events;

namespace Game.Entity;

/// <summary>Borrows projectiles from the scene's bullet pool over the bus, and returns each one when its life is over.</summary>
public sealed class BulletSupply<T> where T : Component, IBulletSpawnable
{
    private PoolEvents.Ammo.OnBulletRequest? _request;
    private Action<IBulletSpawnable>? _return;
    private IBulletSpawnable? _answer;

    /// <summary>A projectile at a muzzle, ready to be fired; nothing if the pool has none of this class.</summary>
    public T? Load(BulletType type, FirePoint muzzle, int damage)
    {
        if (_request?.BulletType != type)
            Prepare(type);

        _answer = null;
        EventHolder<PoolEvents.Ammo.OnBulletRequest>.CallEvent(_request!);

        if (_answer is not T shot)
            return null;

        shot.Transform.SetPose(muzzle.GetWorldPosition, muzzle.GetWorldRotation);
        shot.Object.SetActive(true);
        shot.SetDamage(damage);
        shot.OnLifeTimeOverEvent += _return;
        return shot;
    }

    private void Prepare(BulletType type)
    {
        _request = new(type, shot => _answer = shot);
        _return = shot => EventHolder<PoolEvents.Ammo.OnBulletReturn>.CallEvent(new(type, shot));
    }
}
