namespace Entities.Areas;

/// <summary>A cloud of gas on the ground. It is harmless until a rocket or an exploding neighbour lights it.</summary>
public sealed class GasArea : BaseArea
{
    /// <summary>Lets rockets and other clouds find this one.</summary>
    [Authored, FillsItself] private readonly SphereCollider _radiusCollider = null!;

    [Authored] private readonly ParticleSystem _explosionVFXPrefab = null!;

    private float _radius;
    private LayerMask _layer;
    private int _damage;
    private float _otherExplosionDelay;

    /// <param name="otherExplosionDelay">Real seconds from its explosion to that of the clouds that touch it.</param>
    public void Initialize(float radius, LayerMask layer, int damage, float otherExplosionDelay, float despawnDelay)
    {
        (_radius, _layer, _damage, _otherExplosionDelay) = (radius, layer, damage, otherExplosionDelay);
        (_radiusCollider.Radius, _radiusCollider.Enabled) = (radius, true);
        Begin(radius, despawnDelay);
    }

    /// <summary>Explodes, at most once for each spawn, and lights the clouds that touch it.</summary>
    public void DoExplosion()
    {
        if (IsDespawning)
            return;

        ProcessExplosion();
        using var clouds = World.FindAround<GasArea>(Transform.Position, _radius, LayerMask.All);

        foreach (var cloud in clouds)
            World.Tweens.Call(_otherExplosionDelay, cloud.DoExplosion).Real().TiedTo(cloud.Object);
    }

    protected override void Despawn()
    {
        _radiusCollider.Enabled = false;
        base.Despawn();
    }

    private void ProcessExplosion()
    {
        Despawn();
        World.Pools.GiveBack(World.Pools.Take(_explosionVFXPrefab, Transform.Position, Quaternion.Identity), _explosionVFXPrefab.Duration);

        foreach (var enemy in FindEnemies(_radius, _layer))
            enemy.ApplyDamage(_damage, isCharacter: false);
    }
}
