namespace Game.MiniGame;

/// <summary>A fuel barrel. Its blast hurts enemies and other barrels, so barrels go up in chains.</summary>
public sealed class ExplosionBarrelController : Component, IDamagable
{
    /// <summary>Share of the blast's force that points upwards.</summary>
    private const float Lift = 0.4f;

    /// <summary>Metres by which the blast jolts the view.</summary>
    private const float Jolt = 0.05f;

    [Authored] private readonly VisionArea _explosionArea = null!;
    [Authored] private readonly ParticleSystem _explosionParticle = null!;
    [Authored] private readonly SceneObject _gfx = null!;
    [Authored] private readonly AudioSource _explosionAudio = null!;

    /// <summary>Keeps the place clear of enemies until the blast.</summary>
    [Authored, FillsItself] private readonly NavAgent _obstacle = null!;

    private Collider _trigger = null!;
    private ExplosionBarrelStatsHolder _statsHolder = null!;

    public event Action<DamageData>? OnDamage;

    public event Action? OnDeath;

    public Component Owner => this;

    public bool IsDeath => _statsHolder.Health <= 0;

    [Inject]
    public void Construct(ExplosionBarrelStatsHolder statsHolder)
    {
        // Switched on again before the first frame, the area also reports what stood in it from the start.
        _explosionArea.Object.SetActive(false);
        (_trigger, _statsHolder) = (Get<Collider>()!, statsHolder);
        OnDeath += StartExplosion;
    }

    public void Damage(float damage) => Damage(new DamageData(damage, Vector3.Zero, Vector3.Zero, Vector3.Zero));

    public void Damage(DamageData data)
    {
        _statsHolder.Health -= data.damage;
        OnDamage?.Invoke(data);

        if (!IsDeath)
            return;

        OnDeath?.Invoke();
        _trigger.Enabled = false;
    }

    protected override void OnStart() => _explosionArea.Object.SetActive(true);

    protected override void OnDestroy() => OnDeath -= StartExplosion;

    private void StartExplosion() => Run(Explode());

    private IEnumerator<Wait> Explode()
    {
        yield return Wait.Seconds(_statsHolder.ExplosionDelay);

        // The barrel itself is among the dead.
        foreach (var visible in _explosionArea.ObjectsInArea)
        {
            if (visible is IDamagable { IsDeath: false } victim)
                victim.Damage(BlastAt(victim.Owner.Transform.Position));
        }

        _explosionParticle.Play();
        _gfx.SetActive(false);
        _obstacle.Enabled = false;
        _explosionAudio.Play();
        World.Cameras.Shake(Transform.Position, Jolt);
    }

    private DamageData BlastAt(Vector3 place)
    {
        var force = Vector3.Lerp((place - Transform.Position).Direction(), Vector3.UnitY, Lift) * _statsHolder.ExplosionForce;
        return new DamageData(_statsHolder.ExplosionDamage, Transform.Position, place, force);
    }
}
