/*
 * Answers each OnDamage of the injected IDamagable with two pooled effects. One plays where the
 * hit landed, the other is picked at random and emits a single particle on the body. Construct has
 * to run first, since it supplies the source and subscribes to it.
 */
namespace Game.MiniGame;

/// <summary>Throws fluff from where an enemy is hit, and shows one particle of a mark on its body.</summary>
public sealed class EnemyVFX : Component, IChecked
{
    [Authored] private readonly ParticleSystem _hitVFXPrefab = null!;
    [Authored] private readonly List<ParticleSystem> _damageVFXPrefab = [];
    [Authored] private readonly Transform _damageVFXParent = null!;

    private IDamagable _damagable = null!;

    [Inject]
    public void Construct(IDamagable damagable)
    {
        _damagable = damagable;
        _damagable.OnDamage += OnDamage;
    }

    /// <summary>
    /// OnDamage picks from this list without testing for an empty one.
    /// </summary>
    void IChecked.Check(ContentCheck check) => check.That(_damageVFXPrefab.Count > 0, nameof(_damageVFXPrefab), "name at least one effect.");

    protected override void OnDestroy() => _damagable.OnDamage -= OnDamage;

    private void OnDamage(DamageData data)
    {
        World.Pools.Borrow(_hitVFXPrefab, data.damageTo, data.HitDirection, Transform).Play();
        World.Pools.Borrow(World.Random.Pick(_damageVFXPrefab), _damageVFXParent.Position, _damageVFXParent.Forward, _damageVFXParent).Emit(1);
    }
}
