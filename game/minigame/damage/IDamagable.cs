namespace Game.MiniGame;

/// <summary>What a <see cref="VisionArea"/> notices. Its collider has to be on its own object.</summary>
public interface IVisible
{
    /// <summary>The component itself, with its place and its neighbours.</summary>
    Component Owner { get; }
}

/// <summary>What the minigun and blasts can hurt. Both leave the dead alone.</summary>
public interface IDamagable : IVisible
{
    event Action<DamageData>? OnDamage;

    event Action? OnDeath;

    bool IsDeath { get; }

    void Damage(DamageData data);
}

/// <param name="damageFrom">The gun or the barrel, in the world.</param>
/// <param name="damageTo">The point that was hit, in the world.</param>
/// <param name="aditionalForce">Newtons on each limb of a victim that dies of it, for one physics step.</param>
public readonly record struct DamageData(float damage, Vector3 damageFrom, Vector3 damageTo, Vector3 aditionalForce)
{
    public Vector3 HitDirection => (damageTo - damageFrom).Direction();
}
